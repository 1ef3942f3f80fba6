import { clientErrors, hasErrors } from './clientNumber';

it.each([
  ['abc987', true],
  ['AB 98', true],
  ['98-76', false],
  ['', false],
])('"%s" may be looked up: %s', (text, isValid) => expect(hasErrors(clientErrors(text, ['MONDAY']))).toBe(!isValid));

it('tells all that is missing at once', () => {
  expect(clientErrors('', [])).toEqual({ isEmpty: true, isInvalid: true, isWithoutDay: true });
});
