/*
 * Checks the pure rules of the services feature through tables of input and expected outcome:
 * first screens, form messages, amounts, payment results, deposits and display texts. Form cases
 * go through `messageOf`, which reduces a yup failure to the one message that a field shows.
 * Several dates are written in local time and expected in UTC, and those pairs agree where local
 * time is six hours behind UTC.
 */
import type { AnySchema, ValidationError } from 'yup';
import type { BillerService } from '@/domain/services/billers';
import { parseCableAccount, parseDisplayAmount, parseDisplayDate } from '@/domain/services/display';
import { parsePaymentMovementsResponse, type PaymentMovement } from '@/domain/services/movements';
import { isMade } from '@/domain/services/payments';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { esMxLocale as t } from '@/texts/esMxLocale';
import { waterOfCancun } from '../../../samples/serviceBillers';
import { birthDateText, getUserPaymentSchema } from './activation/registration';
import { gainOf } from './billers/offers';
import { getReferenceValidation, verifiedSale } from './billers/referenceRules';
import { countListed, getBankReferenceSchema, toBankDeposit } from './deposit/depositForm';
import { firstRoute, nextStart, type Standing } from './firstRoute';
import { buildSelectMonthOptions, dayHeading, getTransactionItemState } from './movements/rules';
import { balanceNotice, canPay, totalOf } from './payment/rules';
import { getShareProofOfPaymentSchema } from './receipt/shareSchema';
import { phoneNumberErrors, prepaidSale } from './topUp/rules';

/** What a field shows: the last rule that it breaks. */
function messageOf(schema: AnySchema, values: object, field: string) {
  try {
    // Without `abortEarly: false` yup would stop at the first broken rule, and the last one could
    // not be picked.
    schema.validateSync(values, { abortEarly: false });
    // No error at all; a schema that fails only in other fields also ends in undefined, below.
    return undefined;
  } catch (error) {
    // The filter lets a case fill in just the field it is about, as errors of the others are
    // ignored. `pop` takes the last error, so the order of the tests within a schema decides the
    // message.
    return (error as ValidationError).inner.filter(({ path }) => path === field).pop()?.message;
  }
}

// A failed read wins over data that is still held, as the last row shows, and REJECTED wins over a
// completed onboarding. Either SUCCESSFUL or a completed onboarding is otherwise enough for the
// home screen.
it.each([
  [{ data: { status: 'SUCCESSFUL', onboardingCompleted: false } }, 'MAIN_HOME'],
  [{ data: { onboardingCompleted: true } }, 'MAIN_HOME'],
  [{ data: { status: 'REJECTED', onboardingCompleted: true } }, 'ONBOARDING_WELCOME'],
  [{ data: { status: 'STARTED', onboardingCompleted: false } }, 'ONBOARDING_ACTIVATE_SERVICE_PENDING'],
  [{ data: { status: 'SUCCESSFUL', onboardingCompleted: true }, isError: true }, 'MAIN_ERROR'],
] as const)('%j begins at %s', (read, route) => {
  expect(firstRoute(read)).toBe(`SERVICE_AND_CHARGES_${route}`);
});

const {
  SERVICE_AND_CHARGES_MAIN_HOME: HOME,
  SERVICE_AND_CHARGES_MAIN_ERROR: ERROR,
  SERVICE_AND_CHARGES_ONBOARDING_WELCOME: WELCOME,
  SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_FORM: FORM,
  SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_PENDING: PENDING,
  SERVICE_AND_CHARGES_CHARGE: CHARGE,
} = Route;
/**
 * Together with the default `isFocused: true` this is the moment at which the focus returns.
 */
const back = { wasFocused: false };

// Each row gives only what differs from the defaults in the test body. The same due PENDING moves
// a home screen that kept its focus, gives undefined when the focus has just returned to it, and
// leaves HOME in place while CHARGE is on top.
test.each<[start: Route, now: Partial<Standing>, next: Route | undefined]>([
  [HOME, { ...back, dueStart: HOME }, HOME],
  [HOME, back, HOME],
  [HOME, { ...back, dueStart: PENDING }, undefined],
  [HOME, { dueStart: PENDING }, PENDING],
  [HOME, { dueStart: PENDING, isFocused: false }, HOME],
  [HOME, { ...back, dueStart: PENDING, top: CHARGE }, HOME],
  [HOME, { dueStart: ERROR }, ERROR],
  [ERROR, { ...back, top: ERROR }, undefined],
  [WELCOME, { ...back, dueStart: WELCOME, top: FORM }, WELCOME],
  [WELCOME, { ...back, dueStart: PENDING, top: FORM }, PENDING],
])('begun on %s, with %j the services stand on %s', (start, now, next) => {
  // `now` is spread last so that a row can override any default.
  expect(nextStart(start, { isFocused: true, wasFocused: true, top: HOME, ...now })).toBe(next);
});

describe('activation', () => {
  // Accents, Ñ and a trailing space pass; ü and a leading space do not.
  it.each([
    ['José Ñúñez ', undefined],
    ['Müller', 'Ingresa un texto válido'],
    [' Ana', 'Ingresa un texto válido'],
    ['', 'El campo es requerido'],
  ])('the name "%s" shows %s', (firstName, message) => {
    expect(messageOf(getUserPaymentSchema(t), { firstName }, 'firstName')).toBe(message);
  });

  // 20:30 on the 31st is already 02:30 of January 1st in UTC. The expected text keeps that UTC
  // time but puts the chosen day before it, so it is not the same instant.
  it.each([
    ['1999-12-31T12:30:00', '1999-12-31T18:30:00.000Z'],
    ['1999-12-31T20:30:00', '1999-12-31T02:30:00.000Z'],
  ])('the birthday %s keeps its day', (chosen, sent) => {
    expect(birthDateText(new Date(chosen))).toBe(sent);
  });
});

describe('a reference', () => {
  const { min, max, onlyNumber, alphanumeric } = t.serviceAndChargesReference.validations;
  // The lengths are passed in descending order on purpose: 12 and 10 must still act as maximum and
  // minimum.
  const list = (...params: number[]) => ({ length: { type: 'LIST' as const, params } });
  const range = { length: { type: 'RANGE' as const, params: { min: 3, max: 5 } } };

  // A list works as a span, so 11 digits pass between 10 and 12. An empty list sets no minimum
  // that one digit would break, and without conditions 31 digits exceed a maximum of 30. Where
  // letters are allowed a hyphen may join characters, but hyphens alone fail.
  it.each([
    ['1'.repeat(11), list(12, 10), false, undefined],
    ['1'.repeat(9), list(12, 10), false, min(10)],
    ['1'.repeat(13), list(12, 10), false, max(12)],
    ['1', list(), false, undefined],
    ['1'.repeat(31), undefined, false, max(30)],
    ['1A', range, false, onlyNumber],
    ['1-A', range, true, undefined],
    ['---', range, true, alphanumeric],
    ['', range, true, 'El campo es requerido'],
  ])('"%s" under %j (letters: %s) shows %s', (reference, conditions, hasLetters, message) => {
    expect(messageOf(getReferenceValidation(t, conditions, hasLetters), { reference }, 'reference')).toBe(message);
  });

  // An amount in the answer replaces the listed 100, and one above zero is fixed. When the check
  // itself was unavailable, the sale goes on with the listed amount left free; another refusal
  // gives no sale. A listed 0 becomes free unless the answer says `variableAmount: false` or names
  // an amount of 0.
  it.each([
    [{ valid: true, amountToPay: 250 }, undefined, [250, false]],
    [{ valid: true, amountToPay: 0 }, undefined, [0, true]],
    [{ valid: true }, undefined, [100, true]],
    [{ valid: true }, false, [100, false]],
    [{ valid: true, variableAmount: true }, false, [100, true]],
    [{ valid: false, errorCode: 'DUZURIRER_BILLER_VERIFICATION_UNAVAILABLE' }, false, [100, true]],
    [{ valid: false, message: 'Servicio no disponible para verificacion' }, false, [100, true]],
    [{ valid: false, amountToPay: 250 }, true, undefined],
    [{ valid: true }, false, [0, true], 0],
    [{ valid: true, variableAmount: false }, false, [0, false], 0],
    [{ valid: true, amountToPay: 0 }, false, [0, false], 0],
  ] as const)(
    'checked as %j (free amount: %s) goes on with %j',
    (answer, variableAmount, next, listed: number = 100) => {
      const sale = verifiedSale({ billerId: 1, variantId: 1, amountToPay: listed, variableAmount }, answer);
      // A refused sale stays undefined here instead of failing on the property access.
      expect(sale && [sale.amountToPay, sale.variableAmount]).toEqual(next);
    },
  );
});

describe('money', () => {
  // A bill follows the type: FIXED 5 earns 5, PERCENT 5 of 120 earns 6. A top-up earns 6 under
  // both types, as its figure is taken as a percentage either way. Without an amount or a
  // commission, a top-up has no known gain, while a bill may give 0.
  it.each([
    [{ type: 'FIXED', amount: 5 }, 5, 6],
    [{ type: 'PERCENT', amount: 5 }, 6, 6],
    [{ type: 'PERCENT' }, 0, undefined],
    [{ type: 'FIXED' }, undefined, undefined],
    [undefined, 0, undefined],
  ])('%j of 120 pesos earns %s on a bill and %s on a top-up', (shopkeeperCommision, ofBill, ofTopUp) => {
    const { biller, variant } = waterOfCancun();
    const offer = {
      biller,
      variant: { ...variant, amount: 120 },
      condition: { commission: { shopkeeperCommision } },
    } as BillerService;
    expect([gainOf(offer), prepaidSale(offer, {}, '').gains]).toEqual([ofBill, ofTopUp]);
  });

  // A balance equal to the total is enough, and one cent less is not. In floating point 0.1 + 0.2
  // comes out slightly above 0.3, so the third row fails if the sum is compared unrounded. An
  // amount of 0 cannot be paid whatever the balance.
  it.each([
    [258, 250, 8, true],
    [258, 250, 8.01, false],
    [0.3, 0.1, 0.2, true],
    [258, 0, 8, false],
  ])('a balance of %d pays %d + %d: %s', (balance, amount, commission, can) => {
    expect(canPay({ balance, amount, total: totalOf(amount, commission) })).toBe(can);
  });

  // There are three outcomes: made, not made and unknown. A bare `success: false` stays unknown,
  // as does a success that is still PENDING; FAILED or DUPLICATED is what makes it a no. A pin
  // alone counts as made.
  it.each([
    [{ success: true }, true],
    [{ success: null, state: 'SUCCESSFUL' }, true],
    [{ pin: 'A1B2' }, true],
    [{ success: false, state: 'FAILED' }, false],
    [{ state: 'DUPLICATED' }, false],
    [{ success: true, state: 'PENDING' }, undefined],
    [{ success: false }, undefined],
    [{}, undefined],
    [null, undefined],
    ['{"success":tr', undefined],
  ] as [object, boolean | undefined][])(
    'the answer %j, also among the movements, tells that a payment was made: %s',
    (answer, told) => {
      expect(isMade(answer)).toBe(told);

      // Spreading turns null into an empty object and the text into one keyed by position, so both
      // remain unknown in the list too.
      const list = [{ ...answer }] as PaymentMovement[];
      const month = { month: { month: 1, year: 2024 }, monthProfit: 0, days: [{ day: 15, dayProfit: 0, list }] };
      const item = parsePaymentMovementsResponse({ months: [month] }).months[0]!.days[0]!.list[0]!;
      // The three state values are the very outcomes of `isMade`, so one expected value serves
      // both checks.
      expect(getTransactionItemState({ item, success: true, failed: false, pending: undefined })).toBe(told);
    },
  );

  it('warns below 300 pesos', () => {
    // The limits belong to the better side at 300, which gives no notice, and to the worse side at
    // 0, which is already an error.
    expect([300, 299.99, 0.01, 0, -5].map(balanceNotice)).toEqual([undefined, 'warning', 'warning', 'error', 'error']);
  });
});

// A second number that is still empty shows nothing. Its length is judged before its match: 815
// gives LENGTH, and only a full but different number gives MATCH.
it.each([
  ['815555010', '', 'LENGTH', undefined],
  ['8155550101', '815', undefined, 'LENGTH'],
  ['8155550101', '8155550102', undefined, 'MATCH'],
])('the numbers "%s" and "%s" of a top-up', (FIRST, SECOND, ofFirst, ofSecond) => {
  expect(phoneNumberErrors({ FIRST, SECOND })).toEqual({ FIRST: ofFirst, SECOND: ofSecond });
});

// An email excuses an empty phone and one of repeated digits, yet not one that is too short.
it.each([
  [{ phone: '5512345678' }, undefined],
  [{ phone: '1512345678' }, 'Ingrese un teléfono válido'],
  [{ phone: '551234567', email: 'a@b.mx' }, 'Ingrese un teléfono válido'],
  [{ phone: '5555555555' }, 'Ingrese un teléfono válido'],
  [{ phone: '5555555555', email: 'a@b.mx' }, undefined],
  [{ phone: '', email: 'a@b.mx' }, undefined],
  [{}, 'Al menos uno de los campos es requerido'],
])('a proof for %j shows %s at the phone', (values, message) => {
  expect(messageOf(getShareProofOfPaymentSchema(t), values, 'phone')).toBe(message);
});

describe('a deposit', () => {
  // '4A' breaks the length rule and has a letter, and the length message is the one shown.
  it.each([
    ['0042', undefined],
    ['004A', 'Ingresa un texto válido'],
    ['4A', 'La referencia debe contener mínimo 4 caracteres'],
  ])('with the reference "%s" shows %s', (reference, message) => {
    expect(messageOf(getBankReferenceSchema(t, { min: 4, max: 4 }), { reference }, 'reference')).toBe(message);
  });

  // At 21:00 local time the UTC date is already the 16th, which exposes a day taken from the wrong
  // clock.
  const evening = new Date('2024-01-15T21:00:00');
  const deposit = {
    bankId: { key: '', value: '3' },
    reference: '1',
    amount: '$ 1,250.50',
    date: evening,
    time: '00:10:05',
  };

  it('was made on the chosen day at the chosen time', () => {
    // The day comes from `date` and the hour from `time`: 00:10:05 on the 15th is 06:10:05 in UTC.
    // The hour of `date` itself is dropped.
    expect(toBankDeposit(deposit)).toMatchObject({ amount: 1250.5, dateTime: '2024-01-15T06:10:05.000Z' });
  });

  // The first count takes in later days, the second does not. The 16th still counts as its day,
  // being the UTC date of 21:00 on the 15th; the 17th does not. Amount and reference must both
  // agree.
  it.each([
    ['2024-01-14', 1250.5, '1', [0, 0]],
    ['2024-01-15', 1250.5, '1', [1, 1]],
    ['2024-01-16', 1250.5, '1', [1, 1]],
    ['2024-01-17', 1250.5, '1', [1, 0]],
    ['2024-01-15', 1250, '1', [0, 0]],
    ['2024-01-15', 1250.5, '2', [0, 0]],
  ])(
    'listed on %s, of %d with the reference %s, counts since its day and on it: %j',
    (date, amount, reference, counts) => {
      const days = [{ date, list: [{ amount, reference }] }];
      const late = { ...deposit, time: '21:00:00' };
      expect([countListed(days, late), countListed(days, late, { onItsDay: true })]).toEqual(counts);
    },
  );
});

it('names months and days across their ends', () => {
  // March 31st is the hard case: going back a month while keeping the day would ask for February
  // 31st and roll over into March.
  expect(
    buildSelectMonthOptions(new Date('2024-03-31T23:00:00'))
      .map(({ label, year }) => `${label} ${year}`)
      .join(),
  ).toBe('marzo 2024,febrero 2024,enero 2024,diciembre 2023,noviembre 2023,octubre 2023');
  const now = new Date('2024-03-01T23:00:00');
  // Day 0 of March is February 29th in 2024 and day -1 is the 28th, so yesterday lies in another
  // month.
  const headings = [1, 0, -1].map((day) => dayHeading(new Date(2024, 2, day), t.serviceAndChargesMovementsScreen, now));
  expect(headings).toEqual(['Hoy', 'Ayer', '28 feb 2024']);
});

it('writes amounts, days and a CLABE for reading', () => {
  expect([parseDisplayAmount(0), parseDisplayAmount(1950.5, true)]).toEqual(['0.00', '$ 1,950.50']);
  // A date without a time is read as midnight UTC, which is still the 16th in Mexico; the text
  // must say 17.
  expect(parseDisplayDate(new Date('2023-10-17'))).toBe('17 de octubre 2023');
  // Groups of four, except that the end of a full 18-digit number stays together as six.
  expect(['646180811234567801', '6461808', ''].map(parseCableAccount)).toEqual([
    '6461 8081 1234 567801',
    '6461 808',
    '',
  ]);
});
