import { chargeQuantityDisplayNumber, displayCents, INIT_VALUE, withDigit, withoutLastDigit } from './amountDigits';
import { limitViolation } from './limitViolation';

test.each([
  ['0', '00'],
  ['05', '05'],
  ['500', '500'],
  ['1250<', '125'],
  ['12<', '01'],
  ['1<<', '00'],
  ['100<<7', '17'],
])('the keys %s leave %s', (keys, digits) => {
  const press = (typed: string, key: string) => (key === '<' ? withoutLastDigit(typed) : withDigit(typed, key));
  expect([...keys].reduce(press, INIT_VALUE)).toBe(digits);
});

test('amounts are written with their cents', () => {
  expect([0, 5, 50, 99_999, 100_000, 123_456_789].map(displayCents)).toEqual([
    '0.00',
    '0.05',
    '0.50',
    '999.99',
    '1,000.00',
    '1234,567.89',
  ]);
  const { formatAmount } = chargeQuantityDisplayNumber();
  expect([formatAmount(-1_234_567.899), formatAmount('x'), formatAmount(999.6, 0)]).toEqual([
    '1,234,567.90',
    '0.00',
    '1,000',
  ]);
});

test('both limits are allowed themselves, and an empty pad breaks none', () => {
  const limits = { minimum: 2000, maximum: 90_000 };
  expect([0, 1, 1999, 2000, 90_000, 90_001].map((total) => limitViolation(total, limits))).toEqual([
    null,
    'LOWER_THAN_MINIMUM',
    'LOWER_THAN_MINIMUM',
    null,
    null,
    'HIGHER_THAN_MAXIMUM',
  ]);
});
