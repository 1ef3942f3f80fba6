import type { TransactionDetailResponse, TransactionListItem } from '@/domain/sales/transactions';
import { esMxLocale as t } from '@/texts/esMxLocale';
import { commissionsOf, detailRows, standingOf } from './saleFacts';
import { datePickerCategorizer, latestEndDay, salesOfDay } from './salesRange';

const day = (text: string) => new Date(`${text}T20:30:00-06:00`);
const now = day('2025-03-01');

it("asks for a whole day of the shop's time, also when it is tomorrow in UTC", () => {
  expect(salesOfDay(now)).toEqual({
    numberOfItems: 10,
    offset: 0,
    startDate: '2025-03-01T06:00:00.000Z',
    endDate: '2025-03-02T05:59:59.999Z',
  });
});

it.each([
  ['2025-03-01', '2025-03-01', 'Hoy'],
  ['2025-02-28', '2025-02-28', 'Ayer'],
  ['2025-02-28', '2025-03-01', '28 feb 2025 - 01 mar 2025'],
  ['2025-01-05', '2025-01-05', '05 ene 2025 - 05 ene 2025'],
])('%s to %s reads %s', (start, end, label) => expect(datePickerCategorizer(day(start), day(end), t, now)).toBe(label));

it.each([
  ['2024-11-30', '2025-02-28'],
  ['2025-01-15', '2025-03-01'],
])('a range from %s ends by %s', (start, end) => expect(latestEndDay(day(start), now)).toEqual(day(end)));

it.each([
  { transactionType: 'SERVICE_TRANSACTION', failed: true, standing: 'cancelled' },
  { transactionType: 'SERVICE_TRANSACTION', settlementHasBeenDone: false, standing: 'pending' },
  { transactionType: 'SERVICE_TRANSACTION', settlementHasBeenDone: true, standing: 'applied' },
  { transactionType: 'PRODUCT_TRANSACTION', standing: 'applied' },
])('a $transactionType stands as $standing', ({ standing, ...sale }) => {
  expect(standingOf(sale as TransactionListItem)).toBe(standing);
});

const sale = (change: object) =>
  ({
    transactionId: 'sale-1',
    transactionType: 'SERVICE_TRANSACTION',
    status: 'CLOSED',
    createdAt: '2025-03-02T00:30:00.000Z',
    shopOwner: { phoneNumber: '+528112345678' },
    benefits: -0.87,
    getnetDebt: -1,
    commissions: 7,
    ...change,
  }) as TransactionDetailResponse;
const lines = (change: object, businessId?: number) =>
  detailRows(sale(change), businessId, t).map(({ title, description }) => `${title}: ${description}`);

it('writes a dash for what a sale does not tell', () => {
  expect(lines({})).toEqual([
    'Comercio: -',
    'Identificador: -',
    'Fecha y hora: 01 de Marzo 2025, 06:30 pm',
    'Teléfono: +52 81 1234 5678',
    'Referencia: -',
  ]);
});

it.each([
  [{ status: 'CANCELLED', pragaAuthId: '123' }, 'ID de autorización: 123'],
  [{ status: 'REJECTED', pragaAuthId: '123' }, 'Identificador: 123'],
  [{ clientIdentifier: { type: 'PHONE_NUMBER', value: '5255667788' } }, 'Teléfono: +52 52 5566 7788'],
  [{ clientIdentifier: { type: 'BAR_CODE', value: '0012' } }, 'Referencia: 0012'],
  [{ transactionType: 'PRODUCT_TRANSACTION' }, 'Referencia: sale-1'],
])('%j has the row %s', (change, line) => expect(lines(change, 4700)).toContain(line));

it.each([
  ['SERVICE_TRANSACTION', 7],
  ['PRODUCT_TRANSACTION', -1.87],
  ['OTHER', undefined],
])('the commissions of a %s are %s', (transactionType, pesos) => {
  expect(commissionsOf(sale({ transactionType }))).toBe(pesos);
});
