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
  ['name', 'ana', 'ana'],
  ['birthDate', '05061990', '05/06/1990'],
  ['rfcPassword', 'abc1', 'abc1'],
])('%s with the value "%s" shows "%s"', (name, value, shown) => {
  expect(shownText(name, value)).toBe(shown);
});
