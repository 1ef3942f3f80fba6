import { dateSheetHeight } from './dateSheetHeight';
import { shownText } from './shownText';

it.each([
  [560, 476],
  [600, 420],
  [700, 490],
  [800, undefined],
])('on a screen %i points high the date sheet opens at %s', (screen, height) => {
  const shown = dateSheetHeight(screen);
  expect(shown && Math.round(shown)).toBe(height);
});

it.each([
  ['name', 'ana', false, 'ana'],
  ['name', 'ana', true, 'Ana'],
  ['birthDate', '05061990', false, '05/06/1990'],
  ['birthDate', '05061990', true, '05061990'],
  ['rfcPassword', 'abc1', false, 'ABC1'],
])('%s with the value "%s", first letter upper-cased: %s', (name, value, firstCapitalLetter, shown) => {
  expect(shownText(name, value, firstCapitalLetter)).toBe(shown);
});
