import { capitalizeAllFirstLetters, convertStringToDateFormatted, parsePhoneNumber } from './text';

it.each([
  { typed: undefined, shown: '' },
  { typed: '7', shown: '7' },
  { typed: '98/', shown: '98/' },
  { typed: '987', shown: '98/7' },
  { typed: '98765', shown: '98/76/5' },
  { typed: '98/76/5432', shown: '98/76/5432' },
  { typed: '987654321', shown: '98/76/54321' },
  { typed: '98/7x', shown: '987' },
])('a date field in which "$typed" was typed shows "$shown"', ({ typed, shown }) => {
  expect(convertStringToDateFormatted(typed)).toBe(shown);
});

it.each([
  { digits: '5512345678', reads: '+52 55 1234 5678' },
  { digits: '551234', reads: '+52 551234' },
])('the phone number $digits reads $reads', ({ digits, reads }) => {
  expect(parsePhoneNumber(digits)).toBe(reads);
});

it('capitalises each word and keeps every blank', () => {
  expect(capitalizeAllFirstLetters('lunes  05,\tjunio')).toBe('Lunes  05, Junio');
});
