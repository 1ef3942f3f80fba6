import { countdownText } from './countdownText';

it.each([
  [0, '0', '00:00'],
  [9, '9', '00:09'],
  [75, '75', '01:15'],
  [6000, '6000', '100:00'],
])('%i seconds', (seconds, plain, withMinutes) => {
  expect([countdownText(seconds, 'ss'), countdownText(seconds, 'mm:ss')]).toEqual([plain, withMinutes]);
});
