import { referenceEnding } from '../../samples/services';
import { InsufficientBalanceError } from '../../src/domain/errors';
import type { ServicePaymentItem } from '../../src/domain/services/account';
import { ServicePaymentRepositoryApi } from '../../src/infrastructure/repositories/ServicePaymentRepositoryApi';
import { sessionOf } from '../sessionOf';
import { startBackend, type Backend } from '../startBackend';

const luz = { billerId: 61, variantId: 610 };
const payment = { ...luz, reference: '310455210987', amount: 418, unit: 'Tolvek_local1' } as const;

let backend: Backend;
beforeEach(async () => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  backend = await startBackend();
});
afterEach(() => backend.stop());

const serviceOf = (accountId: string) => new ServicePaymentRepositoryApi(sessionOf(backend, accountId));
const later = (minutes: number) => {
  const then = new Date(backend.world.now().getTime() + minutes * 60_000);
  backend.world.now = () => then;
};

it('activates an account', async () => {
  const service = serviceOf('elena');
  expect(await service.fetchServicePaymentFlow()).toMatchObject({ status: 'NOT_STARTED' });

  const born = '1990-05-17T18:30:12.345Z';
  await service.registerUserServicePayment({
    firstName: 'Elena',
    fathersSurname: 'Ríos',
    mothersSurname: 'Luna',
    dateOfBirth: born,
    termsAcceptedAt: born,
    email: 'altas@tolvek.example',
  });

  expect(await service.fetchServicePaymentFlow()).toMatchObject({ status: 'PENDING', onboardingCompleted: false });
  expect(await service.fetchServicePaymentFlow()).toMatchObject({ status: 'SUCCESSFUL', onboardingCompleted: true });
  expect(await service.getServicePaymentUser()).toMatchObject({
    fathersSurname: 'Ríos',
    phoneNumber: '+528112345682',
  });
});

it('pays a bill from the balance and shows it among the movements of its day', async () => {
  backend.world.now = () => new Date('2024-01-01T01:30:00Z');
  const service = serviceOf('rosa');
  const [biller] = await service.fetchBillersByCategory('ELECTRICITY');
  expect(biller).toMatchObject({ biller: { billerId: 61 }, condition: { commission: { amount: 10 } } });
  expect(await service.verifyReference({ ...luz, reference: '310455210987' })).toMatchObject({ valid: true });
  const { balance } = await service.fetchBalance();

  const { idTransaction } = await service.paymentTransaction(payment);

  expect(await service.fetchBalance()).toEqual({ balance: balance - 428 });
  const { months } = await service.getTransactionHistory({ from: { month: 12, year: 2023 } });
  expect(months[0]!.days[0]).toMatchObject({
    date: new Date('2023-12-31T00:00:00'),
    dayProfit: 4,
    list: [{ idTransaction, finalBalance: balance - 428 }],
  });
  expect(await service.shareProofOfPayment({ phone: '8112345678', transactionId: idTransaction })).toHaveProperty(
    'message',
  );
});

it.each([
  { reference: '310455210987', again: true, state: 'DUPLICATED', costs: 428 },
  { reference: `12045521${referenceEnding.failed}`, state: 'FAILED', costs: 0 },
  { reference: `12045521${referenceEnding.pending}`, state: 'PENDING', costs: 428 },
])('tells that the payment of $reference is $state', async ({ reference, again, state, costs }) => {
  const service = serviceOf('rosa');
  const { balance } = await service.fetchBalance();
  if (again) await service.paymentTransaction({ ...payment, reference });

  expect(await service.paymentTransaction({ ...payment, reference })).toMatchObject({ state, success: false });
  expect(await service.fetchBalance()).toEqual({ balance: balance - costs });

  later(3);
  const { months } = await service.getTransactionHistory({ search: reference });
  const settled = costs ? 'SUCCESSFUL' : 'FAILED';
  expect(months.flatMap(({ days }) => days.flatMap(({ list }) => list))).toMatchObject([{ reference, state: settled }]);
});

it('refuses what the balance does not cover, until a deposit has been registered', async () => {
  const service = serviceOf('tomas');
  await expect(service.paymentTransaction(payment)).rejects.toThrow(InsufficientBalanceError);

  const [bank] = await service.getBanks();
  const dateTime = '2024-03-02T02:10:00.000Z';
  const deposit = { idBankAccount: String(bank!.bankId), reference: '0042', amount: 500, dateTime };
  expect(await service.bankDeposit(deposit)).toMatchObject({ success: true });
  expect(await service.bankDeposit(deposit)).toMatchObject({ success: false });

  expect(await service.getDepositList()).toEqual([{ date: '2024-03-01', list: [{ amount: 500, reference: '0042' }] }]);
  expect(await service.paymentTransaction(payment)).toMatchObject({ success: true });
});

it('names billers without their place, but phone companies whole', async () => {
  const service = serviceOf('rosa');
  const [water] = await service.fetchBillersByCategory('WATER');
  const [plan] = await service.fetchTopUpBillers('Telcel', 'Plan (postpago)');
  expect([water!.biller.name, plan!.biller.name]).toEqual(['AGUAKAN ', 'Telcel (plan)']);

  const [group] = await service.fetchBillersGroup('ENTERTAINMENT_AND_SALES', 'MUSIC_VIDEO');
  const [code] = await service.fetchBillersByGroup(group!.group);
  const { billerId, variantId, amount } = { ...code!.biller, ...code!.variant };
  const bought = await service.paymentTransaction({ billerId, variantId, amount, reference: '', unit: payment.unit });
  expect(bought.pin).toHaveLength(12);
});

it('leads from every entry of the home to something that can be sold', async () => {
  const service = serviceOf('rosa');
  const offersOf = async ({ search: { category, subcategory = '', group = '' } }: ServicePaymentItem) => {
    if (category === 'UTILITY') return service.fetchBillersByCategory(subcategory);
    if (category === 'TOP_UP') {
      const [kind] = await service.fetchTopUpSubCategories(group);
      return service.fetchTopUpBillers(group, kind!.subcategory);
    }
    const [first] = await service.fetchBillersGroup(category, subcategory);
    return service.fetchBillersByGroup(first!.group);
  };
  const entries = (await service.fetchTabsAndCategories()).flatMap(({ sections }) =>
    sections.flatMap(({ content }) => content),
  );
  const offers = await Promise.all(entries.map(offersOf));
  expect(entries.filter((_, index) => !offers[index]!.length)).toEqual([]);

  const { biller, variant } = offers.flat().find((offer) => offer.biller.category === 'TOP_UP')!;
  const phone = { billerId: biller.billerId, variantId: variant.variantId, reference: '8112345678' };
  expect(await service.validateTopUpReference(phone)).toMatchObject({ valid: true });
});
