import { referenceEndings } from '../../samples/billers';
import {
  CanNotConsultBillError,
  InsufficientBalanceError,
  TransactionOrderNotFoundError,
} from '../../src/domain/errors';
import type { CardInfo, ServiceTransactionFailure } from '../../src/domain/sales/transactions';
import { BillersRepositoryApi } from '../../src/infrastructure/repositories/BillersRepositoryApi';
import { TransactionsRepositoryApi } from '../../src/infrastructure/repositories/TransactionsRepositoryApi';
import { sessionOf } from '../sessionOf';
import { startBackend, type Backend } from '../startBackend';
import { histories } from './transactions';

jest.mock('../../src/platform/downloadFile', () => jest.requireActual('../../src/platform/downloadFile.web'));

const NOON = new Date('2026-03-02T18:00:00Z');
const today = { startDate: '2026-03-02T06:00:00.000Z', endDate: '2026-03-03T05:59:59.999Z' };

let backend: Backend;
beforeEach(async () => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  backend = await startBackend();
  backend.world.now = () => NOON;
});
afterEach(() => backend.stop());

function aShop(accountId = 'rosa') {
  const session = sessionOf(backend, accountId);
  const sales = new TransactionsRepositoryApi(session, { uuid: () => crypto.randomUUID() });
  const listed = () => sales.getTransactionsList({ ...today, offset: 0, numberOfItems: 100 });
  return { sales, listed, billers: new BillersRepositoryApi(session) };
}

const gas = { billerId: 'gas-lucero', variantId: 'gas-lucero-cuenta' };
const bill = (reference: string, amount: number) => ({
  ...gas,
  originalAmount: amount,
  amountPaidByTheClient: amount + 12,
  clientIdentifier: reference,
});
const cardInfo: CardInfo = {
  cardBrand: 'VISA',
  cardNumbers: '****4821',
  cardType: 'DEBIT',
  issuingBank: 'Banco Nogal',
};
const charged = (transactionId: string) => ({ transactionId, cardInfo, pragaAuthId: '853239', pragaInvoice: '1002' });
const byCard = (transactionId: string, reference: string, amount: number) => {
  const { billerId: billerID, variantId: variantID, ...sale } = bill(reference, amount);
  return { billerID, variantID, ...sale, ...charged(transactionId) };
};

it('sells a bill for cash: the ledger pays it, the shop earns the commission, the customer owes less', async () => {
  const { sales, listed, billers } = aShop();
  const reference = '0000000020';
  const owed = await billers.fetchBillAmount({ ...gas, clientIdentifier: reference });
  const [balance, before] = [await sales.fetchBalance(), await listed()];

  const transactionId = await sales.createCashTransaction(bill(reference, owed - 20));

  expect(await sales.fetchBalance()).toBeCloseTo(balance - owed + 20);
  expect(await billers.fetchBillAmount({ ...gas, clientIdentifier: reference })).toBe(20);
  const after = await listed();
  expect(after.total).toBe(before.total + 1);
  expect(after.totalSales).toBeCloseTo(before.totalSales + owed - 8);
  expect(after.totalCommissions).toBeCloseTo(before.totalCommissions + 12);
  expect(after.transactions[0]).toMatchObject({ transactionId, title: 'Pago de Gas Lucero', paymentMethod: 'CASH' });
  await sales.sendReceipt({ transactionId, receiver: '81 1234 5678' });

  await expect(sales.createCashTransaction(bill(reference, 4000))).rejects.toThrow(InsufficientBalanceError);
  expect((await listed()).total).toBe(after.total);
});

it('saves a card sale that was in flight, once, and cancels another', async () => {
  const { sales, listed } = aShop();
  const { total, totalShopkeeperDebt } = await listed();
  const [paid, left] = [crypto.randomUUID(), crypto.randomUUID()];
  const sale = { ...charged(paid), transactionType: 'PRODUCT_TRANSACTION', amountPaidByClient: 100 } as const;
  for (const transactionId of [paid, left]) {
    await sales.createInFlightTransaction({ transactionType: 'PRODUCT_TRANSACTION', transactionId });
  }

  // The reader's result and its last status both save the sale.
  expect(await sales.createProductTransaction(sale)).toMatchObject({ error: false });
  expect(await sales.createProductTransaction(sale)).toMatchObject({ error: false });
  await sales.cancelInFlightTransaction({ transactionId: left, reason: 'onCancelTransaction event' });
  const events = [{ type: 'PRAGA_CLOSED' as const, createdAt: NOON.toISOString() }];
  await sales.saveTransactionsEventHistory({ transactionId: paid, history: { events } });

  expect(histories(backend.world).get(paid)).toEqual([events]);
  expect(await listed()).toMatchObject({
    total: total + 1,
    totalShopkeeperDebt: expect.closeTo(totalShopkeeperDebt + 95.82),
  });
  expect(await sales.getTransactionDetail(paid)).toMatchObject({
    status: 'CLOSED',
    total: 100,
    benefits: -4.18,
    shopkeeperDebt: 95.82,
    cardInfo,
    shopOwner: { phoneNumber: '+528112345678' },
  });
  await expect(sales.getTransactionDetail(left)).rejects.toThrow(TransactionOrderNotFoundError);
  const amountPaidByClient = ((await sales.getChargeLimits()).minimum - 1) / 100;
  await expect(sales.createProductTransaction({ ...sale, amountPaidByClient })).rejects.toMatchObject({
    error: true,
  });
});

it('sells a bill by card, and leaves the ledger alone', async () => {
  const { sales } = aShop();
  const [balance, transactionId] = [await sales.fetchBalance(), crypto.randomUUID()];
  expect(await sales.createServiceTransaction(byCard(transactionId, '0000000020', 200))).toMatchObject({
    amountPaidByClient: 212,
    transactionStatus: 'CLOSED',
  });
  expect(await sales.getTransactionDetail(transactionId)).toMatchObject({ total: 212, commissions: 12 });
  expect(await sales.fetchBalance()).toBe(balance);
});

it('tells in a refused card sale what the customer must get back', async () => {
  const { sales } = aShop();
  const transactionId = crypto.randomUUID();
  const refused = byCard(transactionId, `12345678${referenceEndings.refused}`, 300);
  const failure = await sales.createServiceTransaction(refused).catch((reason: Error) => reason.message);
  expect(JSON.parse(failure as string) as ServiceTransactionFailure).toMatchObject({
    amountPaidByClient: 312,
    pragaAuthId: '853239',
    pragaInvoice: '1002',
    code: 'INVALID_CLIENT_IDENTIFIER',
    transactionStatus: 'CANCELLED',
  });
  expect(await sales.getTransactionDetail(transactionId)).toMatchObject({ status: 'CANCELLED', shopkeeperDebt: 0 });
});

it('lists the sales of a period page by page, each shop its own', async () => {
  const { sales, listed } = aShop();
  const whole = await listed();
  const pages = await Promise.all(
    [0, 10].map((offset) => sales.getTransactionsList({ ...today, offset, numberOfItems: 10 })),
  );
  expect(pages.flatMap(({ transactions }) => transactions)).toEqual(whole.transactions);
  expect(pages[1]).toMatchObject({ total: 14, totalSales: whole.totalSales });
  const kept = whole.transactions.filter(({ failed }) => !failed);
  expect(whole.totalSales).toBeCloseTo(kept.reduce((sum, { total }) => sum + total, 0));

  expect(await aShop('julian').listed()).toMatchObject({ total: 0, totalSales: 0 });
  await expect(aShop('julian').sales.getTransactionDetail(whole.transactions[0]!.transactionId)).rejects.toThrow(
    TransactionOrderNotFoundError,
  );
});

it('reads billers with their logos, and what cannot be consulted', async () => {
  const { billers } = aShop();
  expect(await billers.fetchUtilitiesSubcategories()).toContain('GAS');
  const [first] = await billers.fetchBillers('UTILITY', 'GAS');
  expect(first).toMatchObject({ id: 'gas-lucero', logo: { uri: expect.stringContaining('svg') } });
  expect(await billers.fetchBiller('gas-lucero')).toMatchObject({ logo: first!.logo, category: 'UTILITY' });
  expect(await billers.fetchAllBillers()).toHaveLength(14);
  const silent = { ...gas, clientIdentifier: `12345678${referenceEndings.silent}` };
  await expect(billers.fetchBillAmount(silent)).rejects.toThrow(CanNotConsultBillError);
});

describe('the sales report', () => {
  const saved: { download: string; click: jest.Mock }[] = [];
  beforeEach(() => {
    saved.length = 0;
    const link = () => saved[saved.push({ download: '', click: jest.fn() }) - 1];
    Object.assign(globalThis, { document: { createElement: link } });
  });

  it('is a spreadsheet of the period', async () => {
    const keep = jest.spyOn(URL, 'createObjectURL');
    expect(await aShop().sales.downloadTransactionsReport(today, 'misCobros_lunes')).toBe('misCobros_lunes.xlsx');
    expect(saved).toMatchObject([{ download: 'misCobros_lunes.xlsx' }]);
    expect(saved[0]!.click).toHaveBeenCalled();
    const text = await (keep.mock.calls[0]![0] as Blob).text();
    expect(text.slice(0, 2)).toBe('PK');
    expect(text.match(/<row>/g)).toHaveLength(1 + 14);
  });

  it('leaves no file when the server refuses it', async () => {
    backend.disturb('GET transactions_download', { status: 500, body: { message: 'no' } });
    await expect(aShop().sales.downloadTransactionsReport(today, 'report')).rejects.toThrow('500');
    expect(saved).toEqual([]);
    expect(console.error).toHaveBeenCalledWith('File download failed', expect.any(Error));
  });
});
