/*
 * Checks two things about the service payments repository: the exact request lines its queries
 * produce, and what a payment leaves in the console. The second matters because a payment's answer
 * can hold a purchased code that the caller needs but a log must not show.
 */
import type { ServicePaymentRepository } from '@/ports/repositories/ServicePaymentRepository';
import { answering, refusal, signedInAs, success } from '@/testing/answering';
import { ServicePaymentRepositoryApi } from './ServicePaymentRepositoryApi';

describe('the request', () => {
  const march = { month: 3, year: 2024 };

  it.each<[string, (service: ServicePaymentRepository) => Promise<unknown>]>([
    ['GET /billers?subcategory=WATER', (service) => service.fetchBillersByCategory('WATER')],
    ['GET /billers?group=Paramount%2B', (service) => service.fetchBillersByGroup('Paramount+')],
    ['GET /billers/telecom?subcategory=Plan&name=AT-T', (service) => service.fetchTopUpBillers('AT-T', 'Plan')],
    ['GET /transactions', (service) => service.getTransactionHistory()],
    ['GET /transactions?monthFrom=3&yearFrom=2024', (service) => service.getTransactionHistory({ from: march })],
    ['GET /transactions?search=luz%20y%20agua', (service) => service.getTransactionHistory({ search: 'luz y agua' })],
    [
      'GET /transactions?monthFrom=3&yearFrom=2024&monthTo=3&yearTo=2024',
      (service) => service.getTransactionHistory({ from: march, to: march, search: '' }),
    ],
  ])('is %s', async (line, ask) => {
    // One answer has to suit every row: the biller calls read it as an array, the history reads
    // its months.
    const network = answering(success(Object.assign([], { months: [] })));
    await ask(new ServicePaymentRepositoryApi(signedInAs('rosa')));
    expect(network.sent).toEqual([line]);
  });
});

it('logs what became of a payment, but neither the bought code nor a token', async () => {
  // The three answers are used in order by the three payments below: a parsed success, a body cut
  // off in the middle of the pin, and a refusal that carries a pin in its data.
  answering(
    success({ state: 'SUCCESSFUL', pin: 'AB12' }),
    success('{"success":true,"pin":"AB12'),
    refusal('OTHER', { data: { pin: 'AB12' } }),
  );
  const log = jest.spyOn(console, 'log').mockImplementation();
  const service = new ServicePaymentRepositoryApi(signedInAs('rosa'));
  const payment = {
    billerId: 61,
    variantId: 610,
    reference: '120455210987',
    amount: 418,
    unit: 'Tolvek_local1',
  } as const;

  // The caller still gets the pin; only the log leaves it out.
  expect(await service.paymentTransaction(payment)).toMatchObject({ pin: 'AB12' });
  await service.paymentTransaction(payment);
  await expect(service.paymentTransaction(payment)).rejects.toThrow('Unknown error');

  const logged = JSON.stringify(log.mock.calls);
  // The pattern fixes an order as well: the first answer is logged before the payment's reference,
  // and the refusal is logged too, although that call rejects.
  expect(logged).toMatch(/SUCCESSFUL.*120455210987.*OTHER/);
  expect(logged).not.toMatch(/AB12|a-token/);
});
