/*
 * Pins down the behaviour that other code may rely on in the fakes: which inputs are accepted,
 * which are refused, and what state survives a call. Each test builds its own fake instances, but
 * the basket is shared between instances, so that test empties it before and after its steps.
 * Tables of cases cover coupons, product searches and refused names, with the expected result
 * beside each input.
 */
import {
  AccessCodeNotFoundError,
  CanNotConsultBillError,
  ItemAlreadyInBasketError,
  TooManySmsRequestsError,
  UnknownError,
} from '@/domain/errors';
import { FIXTURE_BASKET_1 } from '../../../samples/baskets';
import { TOTAL_PLAY_IDENTIFIER_WITH_BILL } from '../../../samples/billers';
import { Tokens } from '../../../samples/personas';
import { getProductDetailFixture } from '../../../samples/products';
import { AuthFake, TOO_MANY_REQUESTS } from './AuthFake';
import { BasketsRepositoryFake } from './BasketsRepositoryFake';
import { RandomFake, StorageFake } from './device';
import { ProductsRepositoryFake } from './ProductsRepositoryFake';
import { BillingRepositoryFake, CouponsRepositoryFake } from './purchases';
import { BillersRepositoryFake, BusinessRepositoryFake, CompanyRepositoryFake } from './sales';

// The steps depend on one another: login is refused until a code has been accepted, the register
// code yields a role without a login, and the second code opens the way to login.
it('signs in by the two codes alone, and tells when a session begins and ends', async () => {
  const auth = new AuthFake();
  const told = jest.fn();
  auth.onSessionChange(told);
  await expect(auth.login()).rejects.toThrow();
  await expect(auth.requestAccessCode({ phoneNumber: TOO_MANY_REQUESTS })).rejects.toThrow(TooManySmsRequestsError);

  expect(await auth.verifyAccess({ accessCode: '7391' })).toBe('REGISTER_ALLOWED');
  await expect(auth.verifyAccess({ accessCode: '1234' })).rejects.toThrow(AccessCodeNotFoundError);
  // The wrong code just before must not disturb what the register code set up, so the header still
  // carries that role's token.
  expect(await auth.getAuthorizationHeader()).toBe(`Bearer ${Tokens.REGISTER_ALLOWED}`);
  // This code is passed as a number while the others are text, so both forms have to be accepted.
  await auth.verifyAccess({ accessCode: 8062 });
  expect(await auth.login()).toBe('LOGIN_ALLOWED');

  await auth.logout();
  // Refreshing after logout must not revive the session: the role stays undefined and the token
  // pair invalid.
  await auth.refreshTokenPair();
  expect([await auth.getRole(), await auth.hasValidTokenPair()]).toEqual([undefined, false]);
  // Compares the whole list of calls, so one extra notification anywhere above, for example from
  // the register code or the refresh, fails the test.
  expect(told.mock.calls).toEqual([[true], [false]]);
});

it('reads an empty text from the store as nothing', async () => {
  const storage = new StorageFake();
  await storage.set('A', 'x');
  // The key is present in the map, yet get answers null, because an empty text is falsy in its ||
  // check.
  await storage.set('B', '');
  expect([await storage.get('A'), await storage.get('B')]).toEqual(['x', null]);
  await storage.delete('A');
  expect(await storage.get('A')).toBeNull();
});

it('has six identifiers, and no seventh', () => {
  const random = new RandomFake();
  expect(random.uuid()).toBe('55555555-5555-5555-5555-555555555555');
  // Takes the first character of each of the next five identifiers, which shows the countdown 4,
  // 3, 2, 1, 0 after the initial 5.
  expect(Array.from({ length: 5 }, () => random.uuid()[0]).join('')).toBe('43210');
  expect(() => random.uuid()).toThrow('Ran out of uuids in the fake implementation');
});

it('keeps one basket for every container, priced by one unit of each added line', async () => {
  const baskets = new BasketsRepositoryFake();
  const product = getProductDetailFixture();
  const { productId } = product;
  // Reads through a new instance each time, so the expectations hold only if the basket is shared
  // and not kept per instance.
  const quantities = async () =>
    (await new BasketsRepositoryFake().fetchBasket()).basketItems.map(({ quantity }) => quantity);

  await baskets.emptyBasket();
  // toBe checks identity, so the fixture object itself must come back and not a copy. The last
  // emptyBasket of this test, by contrast, has to give a basket with no items.
  expect(await baskets.fetchBasket()).toBe(FIXTURE_BASKET_1);
  await baskets.addProduct({ product: FIXTURE_BASKET_1.basketItems[0]!.product });
  await baskets.addProduct({ product, quantity: 6 });
  // A product that is already in the basket is refused even when no quantity is given.
  await expect(baskets.addProduct({ product })).rejects.toThrow(ItemAlreadyInBasketError);
  // There is one basket item and it reads 2 after two accepted adds; the 6 passed above does not
  // show up in it.
  expect(await quantities()).toEqual([2]);

  // Likewise the 3 set here is not what is read back: after the removal the single item shows 1.
  await baskets.updateProduct({ productId, quantity: 3 });
  await baskets.removeProduct(productId);
  expect(await quantities()).toEqual([1]);
  await baskets.removeProduct(productId);
  // The batch names the same product twice and is still accepted, unlike a repeated addProduct.
  // The quantity read afterwards is 7, the last one given, and not the sum 12.
  const { prices } = await baskets.addItemsBatch({
    itemsBatch: [
      { product, quantity: 5 },
      { product, quantity: 7 },
    ],
  });
  expect(await quantities()).toEqual([7]);
  // The parts have to agree: 20000 before taxes plus 1000 and 500 of tax makes 21500.
  expect(prices).toEqual({
    priceAfterTaxes: 21500,
    priceBeforeTaxes: 20000,
    taxesBreakdown: [
      { type: 'IVA', cost: 1000 },
      { type: 'IEPS', cost: 500 },
    ],
  });

  // Leaves the shared basket empty. toMatchObject checks only the listed fields, so the basket may
  // carry others.
  await baskets.emptyBasket();
  expect(await baskets.fetchBasket()).toMatchObject({
    basketItems: [],
    prices: { priceAfterTaxes: 0 },
    alert: { requiredValue: 20000 },
  });
});

// An undefined type in the second column stands for an invalid mask. 'constructor' is listed
// because every plain object inherits a member of that name, so looking a mask up directly as a
// key would seem to find a coupon.
it.each([
  ['FIXED', 'FIXED'],
  ['Percentage', 'PERCENTAGE'],
  ['TESTCOUPON2', undefined],
  ['constructor', undefined],
])('finds for the mask %s the coupon %s', async (mask, type) => {
  const { isValid, coupon } = await new CouponsRepositoryFake().fetchCouponByMask(mask);
  expect([isValid, coupon?.couponType]).toEqual([Boolean(type), type]);
});

// An empty query sets no filter and finds the one product. Adding a word to a search that matches
// can leave nothing, as 'avena bueno' shows, so words are not treated as alternatives.
it.each([
  [{}, 1],
  [{ query: 'AVENA' }, 1],
  [{ query: 'n.tural', categoryName: 'Aceites' }, 1],
  [{ query: 'avena bueno' }, 0],
  [{ categoryName: 'DRINKS' }, 0],
])('finds for %j so many products: %i', async (query, count) => {
  expect((await new ProductsRepositoryFake().fetchProducts(query)).products).toHaveLength(count);
});

it('knows two bills', async () => {
  const due = (clientIdentifier: string) => new BillersRepositoryFake().fetchBillAmount({ clientIdentifier });
  // A bill of 0 is a proper answer, different from the refusal that an unknown identifier gets
  // below.
  expect([await due(TOTAL_PLAY_IDENTIFIER_WITH_BILL), await due('0'.repeat(17))]).toEqual([500, 0]);
  await expect(due('1'.repeat(17))).rejects.toThrow(CanNotConsultBillError);
});

// Each row gives a refused name, a similar name that must pass, the call to make and the expected
// failure. The pairs differ only in letter case, so the comparison has to be case-sensitive. Given
// an error object, toThrow compares messages and not classes.
it.each<[string, string, (name: string) => Promise<unknown>, Error]>([
  ['Error', 'ERROR', (fullName) => new CompanyRepositoryFake().save({ fullName }), new Error('Error')],
  [
    'Error',
    'error',
    (name) => new BusinessRepositoryFake().registerBusiness({ merchant: { name } }),
    new Error('Error'),
  ],
  ['ERROR', 'Error', (name) => new BillingRepositoryFake().updateFiscalData({ name }), new UnknownError()],
])('refuses the name %s, and not %s', async (refused, taken, send, failure) => {
  await expect(send(refused)).rejects.toThrow(failure);
  // Needs no expect: if the accepted name were refused, the awaited promise would reject and fail
  // the test.
  await send(taken);
});
