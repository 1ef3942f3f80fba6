import { act, renderHook } from '@testing-library/react-native';
import { NetworkError, ProductNotFoundError } from '@/domain/errors';
import { aLocation, aProduct } from '../../../samples/aProduct';
import { useErrorBus } from '../errorBus';
import { aSession, queryClient, within } from '@/testing/within';
import { DeepLinksProvider, useDeepLinksApp } from './DeepLinksProvider';
import type { LinkFlows } from './followLink';

jest.useFakeTimers();
afterEach(() => queryClient.clear());

const pass = (ms = 10) => act(() => jest.advanceTimersByTimeAsync(ms));
const after = <T,>(ms: number, value: T) => new Promise<T>((resolve) => setTimeout(resolve, ms, value));

const category = { externalId: '602', name: 'DRINKS' };
const termsAndConditions = { url: 'TERMS_OF_SERVICE' };
const propaga = { preAuthorized: 'PROPAGA', propagaCreditData: { creditLimit: '3000' } };
const products = { 7: aProduct('7'), 8: aProduct('8', { locations: [aLocation({ locationId: '99' })] }) };

/** A signed-in shop, and the steps that links take in it. */
function aShop({ credit = {}, hasCredit = false, pay = true, onboardingCompleted = true, delay = 0 } = {}) {
  const { auth, change } = aSession('SHOPKEEPER');
  const checkCreditStatus = jest.fn(() => after(delay, credit));
  const ports = {
    auth: { ...auth, getDecodedLocationId: async () => aLocation().locationId },
    deepLinking: { setOnForegroundLinkHandler: jest.fn(), setOnShutdownOrBackgroundLinkHandler: jest.fn() },
    productsRepository: {
      fetchCategories: async () => [category],
      fetchCategory: async () => category,
      fetchBrand: async ({ externalId }: { externalId: string }) => ({ name: `brand ${externalId}` }),
      fetchCustomSection: async () => ({ customSectionName: 'Verano' }),
      fetchProductDetails: async (id: 7 | 8) => products[id] ?? Promise.reject(new ProductNotFoundError()),
    },
    financesRepository: {
      checkCreditStatus,
      getShopkeeperHasApprovedCredits: () => after(delay, { miCreditOption: hasCredit }),
    },
    marketplaceManagementRepository: {
      fetchMenuOptions: async () => ({ pay }),
      fetchTermsAndPolitics: (url: string) => after(delay, { url }),
    },
    servicePaymentRepository: { fetchServicePaymentFlow: () => after(delay, { onboardingCompleted }) },
  };
  const steps: unknown[][] = [];
  const flow = new Proxy(
    {},
    {
      get:
        (_, step) =>
        (...params: unknown[]) =>
          steps.push([step, ...params]),
    },
  );
  const { result } = renderHook(() => ({ ...useDeepLinksApp(), ...useErrorBus() }), within(ports, DeepLinksProvider));
  return {
    steps,
    result,
    change,
    checkCreditStatus,
    open: (address: string) => act(async () => result.current.handleInternalURL(`tolvekmxapp://${address}`)),
    showHome: () =>
      act(async () => result.current.setNavigator({ rootFlow: flow, homeFlow: flow, currentFlow: flow } as LinkFlows)),
  };
}

const toPropaga = (page: string) => [
  'pushToFinancesPropaga',
  `propaga_welcomePage_${page}`,
  { propagaCreditData: propaga.propagaCreditData, termsAndConditions },
];

it.each<[string, Parameters<typeof aShop>[0], unknown[] | null]>([
  ['category/602?from=mail', {}, ['pushToCategorySearch', { category }]],
  ['category/1', {}, null],
  ['subcategory/31#top', {}, ['pushToCategorySearch', { category, subcategoryId: '31' }]],
  ['brands/5?a=1#b', {}, ['pushToBrandSearch', { brandName: 'brand 5' }]],
  ['brands/?a=1', {}, null],
  [
    'item/7?a=1',
    {},
    [
      'pushToProductDetail',
      { productId: 'product-7', categoryName: 'DRINKS', quantityAvailable: 348, source: 'deep link' },
    ],
  ],
  ['item/8', {}, null],
  ['promotions/?from=mail', {}, ['pushToOffersSearch']],
  ['promotions/602', {}, ['pushToOffersSearch', { categoryName: 'DRINKS' }]],
  ['promotions/1', {}, null],
  ['customsection', {}, ['pushToCustomSectionProductsSearch', { customSectionName: 'Verano' }]],
  [
    'customsection/602',
    {},
    ['pushToCustomSectionProductsSearch', { categoryName: 'DRINKS', customSectionName: 'Verano' }],
  ],
  ['credit_onboarding/propaga?a=1', { credit: propaga }, toPropaga('B')],
  [
    'credit_onboarding/propaga',
    { credit: { ...propaga, userSegmentation: { assignedSegmentation: 'A' } } },
    toPropaga('A'),
  ],
  [
    'credit_onboarding/giro',
    { credit: { preAuthorized: 'GIRO' } },
    ['pushToFinancesGiro', { screen: 'HOME', creditStatus: { preAuthorized: 'GIRO' } }],
  ],
  ['credit_onboarding/giro', { credit: propaga }, null],
  ['credit_onboarding/other', { credit: { preAuthorized: 'OTHER' } }, null],
  ['my_credit', { hasCredit: true }, ['navigateToMyCredit']],
  ['my_credit', {}, null],
  ['fintech_onboarding', { onboardingCompleted: false }, ['pushToServiceAndCharges', {}]],
  ['fintech_onboarding', {}, null],
  ['add_founds', {}, ['pushToServiceAndCharges', { screen: 'SERVICE_AND_CHARGES_ADD_FOUNDS' }]],
  ['add_founds', { pay: false }, null],
])('%s, opened before anything has been read, in a shop with %j', async (address, shop, step) => {
  const { open, showHome, steps, result } = aShop({ ...shop, delay: 1000 });
  await open(address);
  await showHome();
  for (let second = 0; second < 4; second++) await pass(1000);
  expect(steps).toEqual(step ? [step] : []);
  expect(result.current.errors).toEqual([]);
});

it('follows a link once for each time that it is opened, and none without a session', async () => {
  const { open, showHome, steps, change } = aShop();
  await open('promotions');
  await showHome();
  await showHome();
  await pass();
  expect(steps).toHaveLength(1);
  await open('promotions');
  expect(steps).toHaveLength(2);

  await change(undefined);
  await open('promotions');
  expect(steps).toHaveLength(2);
});

it('forgets a link that still waits when the shop signs out', async () => {
  const { open, showHome, steps, change } = aShop();
  await open('promotions');
  await change(undefined);
  await change('SHOPKEEPER');
  await showHome();
  await pass();
  expect(steps).toEqual([]);
});

it('keeps a credit link while the connection is lost', async () => {
  const { open, showHome, steps, checkCreditStatus } = aShop({ credit: propaga });
  checkCreditStatus.mockRejectedValueOnce(new NetworkError());
  await showHome();
  await open('credit_onboarding/propaga');
  await pass();
  expect(steps).toEqual([]);

  void queryClient.refetchQueries();
  await pass();
  await pass();
  expect(steps).toEqual([toPropaga('B')]);
});

it('tells of a product that cannot be read', async () => {
  const { open, showHome, result } = aShop();
  await showHome();
  await open('item/9');
  expect(result.current.errors).toEqual([new ProductNotFoundError()]);
});
