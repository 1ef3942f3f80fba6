/*
 * Checks the clients for sales, payments, billing, billers, merchants and card terminals on three
 * points: the request an operation sends, how gaps in an answer are filled, and what error a
 * failure becomes. Most tests are tables whose rows hold an `Ask`, a function that gets freshly
 * built clients and runs one operation, so that adding an operation means adding a row.
 * `answering` plays the server and hands out its replies in order. The errors expected are kept in
 * `failures`, grouped by style, and a row of the last table ties an operation to the style its
 * callers rely on.
 */
import { NetworkError, ProductNotFoundError, UnknownError } from '@/domain/errors';
import { isRefusal } from '@/domain/isRefusal';
import type {
  ProductTransactionRequest,
  ServiceTransactionRequest,
  TransactionEventHistory,
} from '@/domain/sales/transactions';
import type { RegisterBusinessRequest } from '@/domain/sales/cardMerchant';
import type { BillingProfile, FiscalDataUpdate } from '@/domain/billing';
import { settings } from '@/config/settings';
import { HttpFailure } from '../http/failures';
import { answering, lost, refusal, signedInAs, success } from '@/testing/answering';
import { BillersRepositoryApi } from './BillersRepositoryApi';
import { BillingRepositoryApi } from './BillingRepositoryApi';
import { BusinessRespositoryApi } from './BusinessRespositoryApi';
import { PaymentsRepositoryApi } from './PaymentsRepositoryApi';
import { TerminalTolvekRepositoryApi } from './TerminalTolvekRepositoryApi';
import { TransactionsRepositoryApi } from './TransactionsRepositoryApi';

// Jest lifts this call above the imports, so the web module is already in place when the clients
// are loaded.
jest.mock('@/platform/downloadFile', () => jest.requireActual('@/platform/downloadFile.web'));

/** Each service at an address of its own, so that a request tells which one it went to. */
Object.assign(settings, {
  RELEASE_CHANNEL: 'PRODUCTION',
  API_CORE_PROD: 'https://core/core',
  API_CORE_STAGING: 'https://core/staging',
  TRANSACTIONS_PROD: 'https://sales/sales',
  PAYMENTS_PROD: 'https://payments/payments-service/',
  BUSINESS_PROD: 'https://merchants/merchants',
  ORDERS_PROD: 'https://orders/orders-service',
});

/**
 * Builds everything anew on each call, so the first id is `uuid-1` and `stored` is empty whatever
 * ran before.
 */
function clients() {
  let number = 0;
  const stored: unknown[] = [];
  // Collects the token pairs a client saves, which lets a test see whether a session was renewed.
  // `void` discards the new length that `push` returns.
  const auth = signedInAs('rosa', { updateTokenPair: async (pair) => void stored.push(pair) });
  return {
    sales: new TransactionsRepositoryApi(auth, { uuid: () => `uuid-${++number}` }),
    payments: new PaymentsRepositoryApi(auth),
    billing: new BillingRepositoryApi(auth),
    billers: new BillersRepositoryApi(auth),
    business: new BusinessRespositoryApi(auth),
    terminal: new TerminalTolvekRepositoryApi(auth),
    stored,
  };
}
/**
 * Takes the clients as an argument because the tables are built while the tests are being
 * collected, before a test has made any.
 */
type Ask = (built: ReturnType<typeof clients>) => Promise<unknown>;

const cash = { originalAmount: 100, amountPaidByTheClient: 112, clientIdentifier: '8112345678' };
/**
 * The casts in these fixtures allow objects with just the fields the tests look at; a client has
 * to pass them on as they are.
 */
const cardSale = { transactionId: 'sale-1', amountPaidByClient: 50 } as ProductTransactionRequest;
/**
 * `billerID` and `variantID` serve twice: they form the path of the request, and they stay in the
 * body, which is sent whole.
 */
const serviceSale = { billerID: 'gas', variantID: 'bill', transactionId: 'sale-1' } as ServiceTransactionRequest;
const history: TransactionEventHistory = { events: [{ type: 'PRAGA_OPENED', createdAt: '2026-03-02T10:00:00.000Z' }] };
const profile = { profileId: 'profile-1', rfc: 'TEGR790314AB1' } as BillingProfile;
const fiscalData = { name: 'Rosa', orderId: 'order-1' } as FiscalDataUpdate;
/**
 * Exactly two days, less the last millisecond. Both texts must appear in the query unchanged,
 * colons included.
 */
const period = { startDate: '2026-03-01T06:00:00.000Z', endDate: '2026-03-03T05:59:59.999Z' };
const merchant = { merchant: { checkRecipentResources: true } } as RegisterBusinessRequest;
const bankAccount = { merchant: { bankAccount: { account: '123' }, checkRecipientResources: true } };
const reader = { businessId: 4711, serialNumber: 'QP1', model: 'QPOS', createdTime: 1, country: 'MX' };

// A row holds the request line, the call, and the body if one is sent. The first part of the path
// tells the service, after the addresses set above. The payments address ends in a slash, and
// still only one slash may stand before `payments/options`. Asking for TOP_UP billers with a
// subcategory drops the subcategory, which counts for UTILITY alone. Cancelling a sale in flight
// puts the id into the path and only the reason into the body.
it.each<[line: string, ask: Ask, body?: unknown]>([
  [
    'POST /sales/v1/billers/gas/variants/bill/cash-transactions',
    ({ sales }) => sales.createCashTransaction({ billerId: 'gas', variantId: 'bill', ...cash }),
    { transactionId: 'uuid-1', ...cash },
  ],
  ['GET /sales/v1/ledgers/rosa', ({ sales }) => sales.fetchBalance()],
  ['GET /sales/v1/transactions/limits', ({ sales }) => sales.getChargeLimits()],
  [
    `GET /sales/v1/shopkeepers/rosa/transactions?numberOfItems=10&offset=20&startDate=${period.startDate}&endDate=${period.endDate}`,
    ({ sales }) => sales.getTransactionsList({ numberOfItems: 10, offset: 20, ...period }),
  ],
  ['GET /sales/v1/shopkeepers/rosa/transactions/sale-1', ({ sales }) => sales.getTransactionDetail('sale-1')],
  [
    'POST /sales/v1/shopkeepers/rosa/transactions/sale-1/receipts',
    ({ sales }) => sales.sendReceipt({ transactionId: 'sale-1', receiver: '81 1234 5678' }),
    { receiver: '81 1234 5678' },
  ],
  ['POST /sales/v2/transactions/products', ({ sales }) => sales.createProductTransaction(cardSale), cardSale],
  [
    'POST /sales/v1/billers/gas/variants/bill/card-transactions',
    ({ sales }) => sales.createServiceTransaction(serviceSale),
    serviceSale,
  ],
  [
    'POST /sales/v1/shopkeepers/rosa/transactions/sale-1/history',
    ({ sales }) => sales.saveTransactionsEventHistory({ transactionId: 'sale-1', history }),
    history,
  ],
  [
    'POST /sales/v1/transactions/in-flight',
    ({ sales }) => sales.createInFlightTransaction({ transactionType: 'PRODUCT_TRANSACTION', transactionId: 'sale-1' }),
    { transactionType: 'PRODUCT_TRANSACTION', transactionId: 'sale-1' },
  ],
  [
    'POST /sales/v1/transactions/in-flight/sale-1/cancel',
    ({ sales }) => sales.cancelInFlightTransaction({ reason: 'onCancelTransaction event', transactionId: 'sale-1' }),
    { reason: 'onCancelTransaction event' },
  ],

  ['GET /payments-service/payments/options', ({ payments }) => payments.fetchPaymentOptions()],
  ['GET /payments-service/payments/toggle-features', ({ payments }) => payments.fetchEnabledFeatures()],
  ['GET /payments-service/fiscal-types', ({ payments }) => payments.fetchFiscalTypes()],
  [
    'GET /core/v1/payment-methods?offset=0&ownerId=rosa&numberOfItems=10',
    ({ payments }) => payments.fetchPaymentMethods({ numberOfItems: 10, offset: 0 }),
  ],
  ['POST /core/v1/payment-methods/card-1', ({ payments }) => payments.deleteCreditCard('card-1')],

  ['PUT /core/v1/shop-owners/rosa/fiscal-data', ({ billing }) => billing.updateFiscalData(fiscalData), fiscalData],
  ['GET /core/v1/shopkeepers/rosa/billing-profiles?actives=true', ({ billing }) => billing.fetchBillingProfiles()],
  ['POST /core/v1/shopkeepers/billing-profiles/', ({ billing }) => billing.createBillingProfiles(profile), profile],
  [
    'PUT /core/v1/shopkeepers/rosa/billing-profiles/profile-1',
    ({ billing }) => billing.updateBillingProfiles(profile),
    profile,
  ],

  ['GET /sales/v1/subcategories/utilities', ({ billers }) => billers.fetchUtilitiesSubcategories()],
  ['GET /sales/v1/billers?category=TOP_UP', ({ billers }) => billers.fetchBillers('TOP_UP', 'WATER')],
  [
    'GET /sales/v1/billers?category=UTILITY&subcategory=WATER',
    ({ billers }) => billers.fetchBillers('UTILITY', 'WATER'),
  ],
  ['GET /sales/v1/billers?category=UTILITY', ({ billers }) => billers.fetchBillers('UTILITY')],
  ['GET /sales/v1/billers', ({ billers }) => billers.fetchAllBillers()],
  ['GET /sales/v1/billers/gas', ({ billers }) => billers.fetchBiller('gas')],
  [
    'GET /sales/v1/billers/gas/variants/bill/details?clientIdentifier=0042&billerId=gas&variantId=bill',
    ({ billers }) => billers.fetchBillAmount({ clientIdentifier: '0042', billerId: 'gas', variantId: 'bill' }),
  ],

  ['POST /merchants/tpv/notice-privacy', ({ business }) => business.registerNoticePrivacy(), {}],
  ['POST /merchants/tpv', ({ business }) => business.registerBusiness(merchant), merchant],
  ['POST /merchants/update-bank-account', ({ business }) => business.updateClabeAccount(bankAccount), bankAccount],
  [
    'POST /merchants/fiscal-data',
    ({ business }) => business.registerFiscalData({ rfc: 'a', postalCode: 'b', taxRegimeId: 'c' }),
    { rfc: 'a', postalCode: 'b', taxRegimeId: 'c' },
  ],
  ['PATCH /merchants/tpv/associate-tpv/4711', ({ business }) => business.registerTPV(reader), reader],
  ['GET /merchants/tpv/rosa', ({ business }) => business.fetchPOSTerminalInformation()],

  ['GET /merchants/should-show-banner', ({ terminal }) => terminal.fetchShouldShowBanner()],
  [
    'GET /merchants/tpv/reject-reason?isAmex=false&responseCode=51',
    ({ terminal }) => terminal.fetchTransactionErrorDescription({ isAmex: false, responseCode: '51' }),
  ],
  ['GET /merchants/user/payment-features', ({ terminal }) => terminal.fetchPaymentFeatures()],
  ['GET /merchants/shopkeeper/merchants?shopkeeperId=rosa', ({ terminal }) => terminal.checkRegisterMerchant('rosa')],
  ['GET /orders-service/orders/check-tpv', ({ terminal }) => terminal.checkUserHasTerminal()],
])('%s', async (line, ask, ...[body]) => {
  jest.spyOn(console, 'log').mockImplementation();
  // One reply has to suit the whole table, so it is an empty list that also carries the fields
  // `paymentOptions` and `amount`.
  const network = answering(success(Object.assign([], { paymentOptions: [], amount: 0 })));
  await ask(clients());
  // The list must hold exactly one request, so an additional call would fail too. `body` is taken
  // from a rest parameter because Jest passes a `done` callback to a test that declares more
  // parameters than its row has values, and a row without a body has only two.
  expect(network.requests).toEqual([{ line, body, authorization: 'Bearer a-token' }]);
});

it('keeps the usual limits of a charge where the service names none', async () => {
  // The defaults apply to each limit separately: the 500 from the service is kept while its null
  // maximum becomes 90,000. With no body at all, both defaults are used, 2000 and 90,000.
  answering(success({ minimum: 500, maximum: null }), success(null));
  const { sales } = clients();
  const read = () => sales.getChargeLimits();
  expect([await read(), await read()]).toEqual([
    { minimum: 500, maximum: 90_000 },
    { minimum: 2000, maximum: 90_000 },
  ]);
});

it('reads a missing commission as 0 and a missing list as an empty one', async () => {
  answering(success({ transactions: [{ total: 20, commissions: null }] }), success({ transactions: null }));
  const { sales } = clients();
  const read = async () => (await sales.getTransactionsList({ numberOfItems: 10, offset: 0, ...period })).transactions;
  // The first read is finished before the second begins, so each one meets the reply meant for it.
  expect([await read(), await read()]).toEqual([[{ total: 20, commissions: 0 }], []]);
});

it.each<[operation: string, ask: Ask, failure: unknown]>([
  ['a card sale', ({ sales }) => sales.createProductTransaction(cardSale), { code: 'SALE_REFUSED', error: true }],
  ['a bill paid by card', ({ sales }) => sales.createServiceTransaction(serviceSale), new Error()],
  [
    'a cash sale',
    ({ sales }) => sales.createCashTransaction({ billerId: '', variantId: '', ...cash }),
    new UnknownError(),
  ],
  ['a new merchant', ({ business }) => business.registerBusiness(merchant), { code: 'SALE_REFUSED', error: true }],
])('takes "error" in a success for a refusal of %s', async (_operation, ask, failure) => {
  jest.spyOn(console, 'error').mockImplementation();
  // Both replies have status 201, so the status alone does not tell a sale from a refusal. The
  // second reply has `error: false` and must pass, which shows that the value of the field decides
  // and not its presence.
  answering(success({ code: 'SALE_REFUSED', error: true }, 201), success({ code: 'SAVED', error: false }, 201));
  const built = clients();
  // The rejection is turned into a value. If the call succeeded by mistake, its result would land
  // here and fail the comparison.
  const met: unknown = await ask(built).catch((reason: unknown) => reason);
  expect(met).toEqual(failure);
  // The three shapes, a plain body, a bare `Error` and an `UnknownError`, must each be recognised
  // as a refusal, since callers ask this function and not the class.
  expect(isRefusal(met)).toBe(true);
  // Uses the second reply; a rejection here would fail the test.
  await ask(built);
});

const told = { code: 'NO_CONNECTED', message: 'The server said no' };
/**
 * Has the same message as `told`, so only the code can lead a client to another error.
 */
const known = { code: 'PRODUCT_NOT_FOUND', message: 'The server said no' };
/**
 * Each style lists its outcome for an unknown code, a known code and a lost connection, in that
 * order. `domain` turns a known code into its own error and keeps the server's message otherwise;
 * `body` does the same but throws the unknown body itself; `message` keeps just the text, whatever
 * the code; `raw` passes the `HttpFailure` on, without arguments when no answer came.
 */
const failures = {
  domain: [new UnknownError(told.message), new ProductNotFoundError(), new NetworkError()],
  body: [told, new ProductNotFoundError(), new NetworkError()],
  message: [new Error(told.message), new Error(told.message), new NetworkError()],
  raw: [new HttpFailure({ status: 400, body: told }), new HttpFailure({ status: 400, body: known }), new HttpFailure()],
};

// Operations of one client can differ in style: those of `sales` use three. A caller that reads
// `code` from a rejection depends on the row staying as it is.
it.each<[operation: string, ask: Ask, style: keyof typeof failures]>([
  ['fetchBalance', ({ sales }) => sales.fetchBalance(), 'domain'],
  ['createProductTransaction', ({ sales }) => sales.createProductTransaction(cardSale), 'body'],
  ['createServiceTransaction', ({ sales }) => sales.createServiceTransaction(serviceSale), 'message'],
  [
    'saveTransactionsEventHistory',
    ({ sales }) => sales.saveTransactionsEventHistory({ transactionId: 'sale-1', history }),
    'message',
  ],
  [
    'cancelInFlightTransaction',
    ({ sales }) => sales.cancelInFlightTransaction({ reason: '', transactionId: 'sale-1' }),
    'message',
  ],
  ['fetchPaymentOptions', ({ payments }) => payments.fetchPaymentOptions(), 'domain'],
  ['fetchFiscalTypes', ({ payments }) => payments.fetchFiscalTypes(), 'body'],
  ['deleteCreditCard', ({ payments }) => payments.deleteCreditCard('card-1'), 'raw'],
  ['fetchBillingProfiles', ({ billing }) => billing.fetchBillingProfiles(), 'body'],
  ['updateFiscalData', ({ billing }) => billing.updateFiscalData(fiscalData), 'domain'],
  ['fetchBiller', ({ billers }) => billers.fetchBiller('gas'), 'domain'],
  ['registerBusiness', ({ business }) => business.registerBusiness(merchant), 'body'],
  ['registerTPV', ({ business }) => business.registerTPV(reader), 'body'],
  ['fetchPOSTerminalInformation', ({ business }) => business.fetchPOSTerminalInformation(), 'domain'],
  ['checkUserHasTerminal', ({ terminal }) => terminal.checkUserHasTerminal(), 'domain'],
])('%s fails in its own way, and logs no token', async (_operation, ask, style) => {
  // The spies silence the console and also keep what was logged for the last check.
  const logs = (['log', 'error'] as const).map((method) => jest.spyOn(console, method).mockImplementation());
  // The replies follow the order of the outcomes in `failures`, because the loop below walks both
  // side by side.
  answering(refusal(told.code, told), refusal(known.code, known), lost);
  const built = clients();
  for (const failure of failures[style]) {
    const met: unknown = await ask(built).catch((reason: unknown) => reason);
    expect(met).toEqual(failure);
    // Comparing errors with `toEqual` says little about their class, so the constructor is checked
    // as well. It tells an `Error` from an `UnknownError` with the same message.
    expect(met?.constructor).toBe(failure.constructor);
  }
  // None of the three failures may be taken for an expired session: no new token pair was saved.
  expect(built.stored).toEqual([]);
  // Everything logged over the three failures is joined into one text, so the token is found
  // however deep it sits in a logged object.
  expect(JSON.stringify(logs.flatMap(({ mock }) => mock.calls))).not.toContain('a-token');
});
