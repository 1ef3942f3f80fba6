import { DuplicatedTransactionIdError, NetworkError, TransactionOrderNotFoundError } from '@/domain/errors';
import type { BillerVariantInfo } from '@/domain/sales/billers';
import { esMxLocale as t } from '@/texts/esMxLocale';
import { settleCashSale } from './cash/settleCashSale';
import { amountRemarks, priceOf, validateCurrency } from './form/amounts';
import { validateField } from './form/references';
import { BillerVariant } from './rules';

const variant: BillerVariantInfo = {
  id: 'v',
  label: { esMX: '', enUS: '' },
  posCommission: 0.2,
  clientIdentifier: { type: 'BAR_CODE', min: 8, max: 12 },
  amount: { type: 'VARIABLE', min: 0.05, max: 5000 },
};

test('money texts', () => {
  const good = ['0', '007', '.50', '$.50', '2,345', '$2,345.00', '12,345,678.90'];
  expect([...good, '', '$', '1.5', '1.', '0,123', '1,23', '1,2345', ' 1', '-1'].filter(validateCurrency)).toEqual(good);
});

test('a reference has any length between its bounds', () => {
  const passes = (length: number) => !BillerVariant.isClientIdentifierLengthWrong('1'.repeat(length), variant);
  expect([7, 8, 10, 12, 13].filter(passes)).toEqual([8, 10, 12]);
});

test.each(['PHONE_NUMBER', 'ACCOUNT_NUMBER'] as const)('what is said against a whole %s stays', (type) => {
  const refused = { clientIdentifier: t.payBiller.error[type], repeatClientIdentifier: '' };
  const ofTen = { ...variant, clientIdentifier: { type, min: 10, max: 10 } };
  expect(validateField({ variant: ofTen, reference: '55 1234 5678' }, refused, t)).toEqual(refused);
});

test.each([
  ['0.05', false, 0.25],
  ['0.10', true, 0.3],
  ['4,999.99', true, 5000.19],
  ['5,000.00', false, 5000.2],
  ['2,345,678.00', false, 2345678.2],
  ['', false, NaN],
])('the price of "%s"', (text, isValid, total) => {
  expect(priceOf(variant, text)).toMatchObject({ isValid, total });
});

test.each([
  ['', 500, true, 'Faltarían $ 500'],
  ['500.00', 500, false, 'Faltarían $ 0'],
  ['600.00', 500, true, 'El monto ingresado es mayor a 500'],
  ['600.00', undefined, false, 'Entre $ 1.05 y $ 4999'],
])('"%s" as part of a bill of %s', (text, bill, errorTextField, helperText) => {
  expect(amountRemarks(variant, text, 'PARTIAL', bill)).toEqual({ errorTextField, helperText });
});

const lost = new NetworkError();
const absent = new TransactionOrderNotFoundError();
const refused = Object.assign(new Error(), { code: 'LEDGER_HAS_INSUFFICIENT_BALANCE', status: 400 });

test.each<[string, Error[], (Error | string)[], string | undefined]>([
  ['closed', [], ['CLOSED'], 'SUCCEEDED'],
  ['rejected', [], ['REJECTED'], 'FAILED'],
  ['open', [], ['OPEN'], undefined],
  ['not readable', [], [lost], undefined],
  ['absent, then duplicated', [new DuplicatedTransactionIdError()], [absent, absent], undefined],
  ['absent, then refused', [refused], [absent, absent], 'FAILED'],
  ['absent, then refused since the first copy arrived', [refused], [absent, 'CLOSED'], 'SUCCEEDED'],
])('a cash sale in doubt that is %s', async (_, later, reads, status) => {
  const sends = [lost, ...later];
  const send = jest.fn(() => Promise.reject(sends.shift()!));
  const read = async () => {
    const next = reads.shift()!;
    if (typeof next !== 'string') throw next;
    return { status: next };
  };
  const copies = { sent: 0, underWay: 0 };
  expect(await settleCashSale(copies, { send, read })).toEqual({});
  expect((await settleCashSale(copies, { send, read })).status).toBe(status);
  expect(send).toHaveBeenCalledTimes(1 + later.length);
});

test('the refusal of a second copy decides nothing while the first is unanswered', async () => {
  const copies = { sent: 0, underWay: 0 };
  const read = () => Promise.reject(absent);
  void settleCashSale(copies, { read, send: () => new Promise(() => undefined) });
  expect(await settleCashSale(copies, { read, send: () => Promise.reject(refused) })).toEqual({});
});
