/*
 * Plays whole shopping sessions through the API clients against a backend started for the test, so
 * that requests, server rules and the reading of answers are checked together. `phoneOf` opens a
 * session for a shop keeper and hands out clients that share it; phones of different shops talk to
 * the same backend, which lets a test show that baskets and orders stay apart. Many tests follow
 * one path: `withCola` fills a basket, an order is placed from it, and a later read shows what
 * changed. Where a test needs a state such as low stock or a completed delivery, it changes
 * `backend.world` directly before the clients are asked.
 */
import { leaveInStock } from '../../../local-backend/catalogue';
import { placedOrders } from '../../../local-backend/placedOrders';
import { credits } from '../../../local-backend/services/credits';
import { sessionOf } from '../../../local-backend/sessionOf';
import { startBackend, type Backend } from '../../../local-backend/startBackend';
import { inState } from '../../../samples/orders';
import { decodeDeepLinkURL } from '@/domain/deepLinks';
import {
  CouponNotFoundError,
  InvalidCouponRuleError,
  ItemAlreadyInBasketError,
  ProductsNotInStockError,
} from '@/domain/errors';
import { Basket } from '@/domain/marketplace/Basket';
import { ProductLocationLogic } from '@/domain/marketplace/productAtLocation';
import { AfterSalesRepositoryApi } from './AfterSalesRepositoryApi';
import { BannersRepositoryApi } from './BannersRepositoryApi';
import { BasketsRepositoryApi } from './BasketsRepositoryApi';
import { CouponsRepositoryApi } from './CouponsRepositoryApi';
import { OrdersRepositoryApi } from './OrdersRepositoryApi';
import { PaymentsRepositoryApi } from './PaymentsRepositoryApi';
import { ProductsRepositoryApi } from './ProductsRepositoryApi';
import { PublicHolidaysRepositoryApi } from './PublicHolidaysRepositoryApi';
import { TerminalTolvekRepositoryApi } from './TerminalTolvekRepositoryApi';

let backend: Backend;
// Stock, orders, favourites and baskets live in the backend, so a new one for each test keeps a
// sale in one from changing the numbers in the next.
beforeEach(async () => {
  for (const method of ['debug', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  backend = await startBackend();
});
// The result of `stop` is returned, so Jest waits for it if it is a promise.
afterEach(() => backend.stop());

/** The clients on the phone of a shop keeper. */
function phoneOf(id: string) {
  // Reads `backend` at the moment of the call, so `phoneOf` works only inside a test, once
  // `beforeEach` has run.
  const auth = sessionOf(backend, id);
  return {
    products: new ProductsRepositoryApi(auth),
    baskets: new BasketsRepositoryApi(auth),
    coupons: new CouponsRepositoryApi(auth),
    orders: new OrdersRepositoryApi(auth),
    payments: new PaymentsRepositoryApi(auth),
    banners: new BannersRepositoryApi(auth),
    holidays: new PublicHolidaysRepositoryApi(auth),
    terminals: new TerminalTolvekRepositoryApi(auth),
    afterSales: new AfterSalesRepositoryApi(auth, { log: () => {} } as never),
  };
}

/**
 * In epoch milliseconds: 86,400,000 are added, one day counted from when this module is loaded.
 */
const TOMORROW = Date.now() + 24 * 60 * 60 * 1000;
/**
 * Money is in hundredths of a peso, so the delivery costs 50 pesos. The sums below add these 5000
 * to the price of the goods.
 */
const terms = { deliveryCost: 5000, deliveryDate: TOMORROW, withBill: false, paymentMethod: 'CASH' as const };

it('finds products by category, words, brand and favour, page by page', async () => {
  const { products } = phoneOf('pilar');
  const categories = await products.fetchCategories({ onlyOffers: false });
  expect(categories).toHaveLength(9);
  expect(categories.reduce((sum, { productsTotal }) => sum + productsTotal, 0)).toBe(300);

  // No `numberOfItems` is given, and the answer then holds the whole category instead of a page.
  const drinks = await products.fetchProducts({ categoryName: 'DRINKS' });
  expect(drinks.products).toHaveLength(categories.find(({ name }) => name === 'DRINKS')!.productsTotal);
  const subcategories = await products.fetchSubcategories({ externalCategoryId: '602' });
  // Compared as sets, since many products can share a subcategory. The test fails both when a
  // product carries a subcategory that is not listed and when a listed one has no product.
  expect(new Set(drinks.products.map(({ categories: { subCategories } }) => subCategories[0]!.name))).toEqual(
    new Set(subcategories.map(({ name }) => name)),
  );

  // The query differs from 'Néctar de mango' in case and accent and leaves out a word, yet must
  // match. With one item per page, the two matches fall on two pages.
  const search = { query: 'NECTAR mango', searchByKeyword: true, sort: 'PRICE_DESC', numberOfItems: 1 } as const;
  const first = await products.fetchProducts({ ...search, offset: 0 });
  const second = await products.fetchProducts({ ...search, offset: 1 });
  // `total` counts the matches of the search and not the items of the page, so it is 2 on both
  // pages, while `skip` repeats the offset.
  expect([first, second]).toMatchObject([
    { skip: 0, total: 2 },
    { skip: 1, total: 2 },
  ]);
  // Sorted by falling price, the first page has the 1 L bottle and the second the 250 ml one.
  const [large, small] = [first, second].map((page) => page.products[0]!);
  expect([large!.name, small!.name]).toEqual(['Néctar de mango Rocialta 1 L', 'Néctar de mango Rocialta 250 ml']);

  const brand = await products.fetchProducts({ brand: 'PINTOCAFÉ', numberOfItems: 5, offset: 0 });
  expect(new Set(brand.products.map(({ brands }) => brands.mainBrand.name))).toEqual(new Set(['Pintocafé']));

  // The favourite calls resolve to the HTTP status: 201 when one is added, 200 when it is deleted.
  expect(await products.addFavorite({ productExternalId: large!.externalId })).toBe(201);
  expect(await products.fetchFavorites()).toEqual({ [large!.externalId]: true });
  // `large` was fetched before it became a favourite and still equals what comes back. The mark is
  // therefore found in the map of `fetchFavorites` and not on the product.
  expect((await products.fetchProducts({ onlyFavorites: true })).products).toEqual([large]);
  expect(await products.deleteFavorite({ productExternalId: large!.externalId })).toBe(200);
  expect(await products.fetchFavorites()).toEqual({});

  const offers = await products.fetchOffers({ sort: 'ASC', offset: 0, numberOfItems: 8 });
  expect(offers.products).toHaveLength(8);
  expect(
    offers.products.every(({ locations }) => locations[0]!.prices!.oldPrice > locations[0]!.prices!.priceAfterTaxes),
  ).toBe(true);
  // The image address has to work as it stands, without a session: it is fetched directly and
  // gives an SVG that contains the brand name.
  const picture = await fetch(large!.images.mainImage);
  expect([picture.headers.get('Content-Type'), await picture.text()]).toEqual([
    'image/svg+xml',
    expect.stringContaining('Rocialta'),
  ]);
});

it('counts in each category what its filter will show', async () => {
  const { products } = phoneOf('rosa');
  // A count that ignored the offer filter would promise more products than the list then shows. So
  // each category's number is compared with the total of a search using the same filter; the
  // custom section gets the same check below.
  for (const { name, productsTotal } of await products.fetchCategories({ onlyOffers: true })) {
    expect((await products.fetchOffers({ categoryName: name })).total).toBe(productsTotal);
  }
  for (const { name, productsTotal } of await products.fetchCategories({ customSection: true })) {
    expect((await products.fetchCustomSection({ categoryName: name })).total).toBe(productsTotal);
  }
});

it('leads from what the home shows to the products behind it', async () => {
  const { products, banners } = phoneOf('rosa');
  // Banners without a link drop out here, and links without a category in the next step, because
  // an empty array adds nothing to a `flatMap`.
  const links = (await banners.getBanners()).flatMap(({ redirectUrl }) => redirectUrl ?? []);
  const linked = links.flatMap((link) => decodeDeepLinkURL(link).params?.categoryId ?? []);
  // Filtering the categories, rather than looking up each link, gives the result in the order of
  // the categories, whatever the order of the banners.
  const categories = (await products.fetchCategories({})).filter(({ externalId }) => linked.includes(externalId));
  expect(categories.map(({ name }) => name)).toEqual(['DRINKS', 'HOME_CARE']);

  const [tile] = (await products.fetchHomeBrands()).brands;
  // The `brandId` of a home tile is what `fetchBrand` takes as `externalId`.
  const brand = await products.fetchBrand({ externalId: tile!.brandId });
  expect(await products.fetchBrands({ limit: 1 })).toMatchObject({ brands: [brand], total: 40 });
  // The limit counts brands across the categories, not categories: 5 and 2 make 7, so the second
  // group is cut short.
  const grouped = await products.fetchCategoryGroupedBrands({ limit: 7, skip: 0 });
  expect(grouped.categories.map(({ brands }) => brands.length)).toEqual([5, 2]);

  expect((await products.fetchShouldShowNewReleasesBanner()).showNewReleasesBanner).toBe(true);
  const release = (await products.fetchNewReleases()).products[0]!;
  // The `true` goes with an `externalId`; `sellable` further down looks a product up by its
  // `productId` and leaves the argument out.
  expect(await products.fetchProductDetails(release.externalId, true)).toEqual(release);
  // An unknown id does not make the batch fail; it is reported beside the products that were
  // found.
  expect(await products.fetchProductsBatch({ productIds: [release.productId, 'gone'] })).toEqual({
    productsFound: [release],
    productIdsNotFound: ['gone'],
  });
  const { mainCategory, subCategories } = release.categories;
  expect(await products.fetchCategory({ subcategoryId: subCategories[0]!.externalId })).toEqual(mainCategory);
});

/** Puts a pack of cola into the basket. */
async function withCola({ products, baskets }: ReturnType<typeof phoneOf>, packs = 2) {
  const [cola] = (await products.fetchProducts({ query: 'Refresco de cola' })).products;
  // On the first read the client creates the basket of a shop that has none yet.
  await baskets.fetchBasket();
  // Quantities count single bottles, not packs: with a `displaySize` of 12, two packs are 24.
  const basket = await baskets.addProduct({ product: cola!, quantity: cola!.displaySize * packs });
  return { cola: cola!, basket };
}

it('sells a basket: the stock falls, the order is listed, and a cancellation gives the stock back', async () => {
  const phone = phoneOf('rosa');
  const { baskets, orders, products } = phone;
  expect((await baskets.fetchBasket()).basketItems).toEqual([]);
  // The expected prices follow from 24 × 1160 = 27840. IEPS is 2227.2, rounded to 2227; IVA is
  // taken on 30067, the price with IEPS, which gives 4810.72, rounded to 4811. Together they make
  // 34878.
  const { cola, basket } = await withCola(phone);
  // 24 bottles at 11.60, with 8 % IEPS and 16 % IVA on top of it.
  expect(basket.prices).toEqual({
    priceBeforeTaxes: 27840,
    priceAfterTaxes: 34878,
    taxesBreakdown: [
      { type: 'IEPS', cost: 2227 },
      { type: 'IVA', cost: 4811 },
    ],
  });
  // Adding a product that is already in the basket is refused instead of raising its quantity; a
  // change of quantity goes through `updateProduct`.
  await expect(baskets.addProduct({ product: cola })).rejects.toThrow(ItemAlreadyInBasketError);
  // Asks the backend anew on each call. The product held in `cola` would keep showing the stock
  // from before the sale.
  const sellable = async () => {
    const [location] = (await products.fetchProductDetails(cola.productId)).locations;
    return ProductLocationLogic.getRealQuantityAvailable(location, cola.displaySize);
  };
  // Measured with the cola already in the basket, so the later difference of 24 is due to the
  // order alone.
  const before = await sellable();

  const shortId = await orders.createOrder({ ...terms, basket });
  await baskets.emptyBasket();
  expect(Basket.getTotalQuantity(await baskets.fetchBasket())).toBe(0);
  expect(await sellable()).toBe(before - 24);
  // `createOrder` returned only the `shortId`, while changing, cancelling and reading an order
  // need its `orderId`, which the list provides.
  const { orders: listed } = await orders.fetchOrders({ offset: 0, numberOfItems: 10 });
  // The newest order comes first. Its price is 34878 for the goods plus 5000 for the delivery.
  expect(listed[0]).toMatchObject({ shortId, state: 'VALIDATION_IN_PROGRESS', finalPrice: 39878 });
  // Only one order was placed here, so a full page of 10 shows that the backend starts with
  // earlier orders.
  expect(listed).toHaveLength(10);

  // The change comes before the cancellation, and the read below shows that it survives it.
  await orders.updateOrder({ orderId: listed[0]!.orderId, withBill: true });
  await orders.cancelOrder(listed[0]!.orderId);
  expect(await orders.fetchOrder(listed[0]!.orderId)).toMatchObject({ state: 'CANCELLED', withBill: true });
  expect(await sellable()).toBe(before);
  // A second cancellation is refused, which also keeps the same 24 bottles from being given back
  // twice.
  await expect(orders.cancelOrder(listed[0]!.orderId)).rejects.toThrow('no longer be cancelled');
});

it('changes a basket line by line, and fills an emptied one without reading it first', async () => {
  const phone = phoneOf('rosa');
  const { baskets, products } = phone;
  const { cola } = await withCola(phone);
  const terminal = await products.fetchGetTpv();
  const quantities = ({ basketItems }: Basket) => basketItems.map(({ quantity }) => quantity);

  // The quantity replaces the old one: 24 becomes 12, and 12 × 1160 is 13920. The basket then
  // carries an alert that names 30000 as the value required.
  const small = await baskets.updateProduct({ productId: cola.productId, quantity: 12 });
  expect(small).toMatchObject({ prices: { priceBeforeTaxes: 13920 }, alert: { requiredValue: 30000 } });
  const itemsBatch = [
    { product: cola, quantity: 36 },
    { product: terminal, quantity: 1 },
  ];
  // A batch also sets quantities: cola goes from 12 to 36, not to 48, and the terminal gets a line
  // of its own behind it.
  expect(quantities(await baskets.addItemsBatch({ itemsBatch }))).toEqual([36, 1]);
  expect(quantities(await baskets.removeProduct(cola.productId))).toEqual([1]);
  // Another shop's basket on the same backend stays empty, because a basket belongs to its shop
  // keeper.
  expect(quantities(await phoneOf('pilar').baskets.fetchBasket())).toEqual([]);

  await baskets.emptyBasket();
  // No `fetchBasket` comes between the emptying and this call, so adding has to work right after
  // the basket was deleted.
  expect(quantities(await baskets.addProduct({ product: cola, quantity: 12 }))).toEqual([12]);
});

it('knows of an ordered card terminal until the order is cancelled', async () => {
  const { baskets, products, orders, terminals } = phoneOf('pilar');
  // Creates the basket outright, where `withCola` leaves that to the first read.
  await baskets.createBasket();
  const basket = await baskets.addProduct({ product: await products.fetchGetTpv(), quantity: 2 });
  await orders.createOrder({ ...terms, basket });
  // The number is that of the terminals ordered, 2 in a single order, and not that of the orders.
  expect(await terminals.checkUserHasTerminal()).toEqual({ hasTpvOrder: true, quantity: 2 });
  await orders.cancelOrder((await orders.fetchOrders({})).orders[0]!.orderId);
  expect(await terminals.checkUserHasTerminal()).toEqual({ hasTpvOrder: false, quantity: 0 });
});

it('offers what a checkout chooses from', async () => {
  const { payments, orders, holidays } = phoneOf('rosa');
  // The backend's clock is set to 2 March 2026, so the holiday expected below, 16 March, lies two
  // weeks ahead whenever the test runs.
  backend.world.now = () => new Date('2026-03-02T18:00:00Z');
  expect(await payments.fetchPaymentOptions()).toEqual(['ON_DELIVERY', 'TOLVEK_CREDIT']);
  expect((await payments.fetchEnabledFeatures()).enabledFeatures).toContainEqual({ name: 'cobrar', status: true });
  expect((await payments.fetchFiscalTypes()).fiscalTypes).toContainEqual({ id: '606', description: 'Arrendamiento' });
  expect((await orders.fetchFiscalRegime()).regimes[0]).toMatchObject({ code: '601' });
  expect((await orders.fetchBillingReasons()).reasons[0]).toMatchObject({ type: 'MX_ACQUISITION_OF_GOODS' });
  expect((await holidays.fetchPublicHolidays())!.map(({ date }) => date)).toContain('2026-03-16');
});

it('refuses an order above the stock and tells what is left', async () => {
  const phone = phoneOf('rosa');
  const { cola, basket } = await withCola(phone);
  // The stock drops only after the 24 bottles are in the basket. Done earlier, it could have
  // stopped the basket from being filled, and the refusal would not come from the order.
  leaveInStock(backend.world, cola.productId, 12);
  // The promise is kept and examined twice, for the class of the error and for its data, so that
  // only one order is sent.
  const refused = phone.orders.createOrder({ ...terms, basket });
  await expect(refused).rejects.toThrow(ProductsNotInStockError);
  await expect(refused).rejects.toMatchObject({ data: [{ productId: cola.productId, availableQuantity: 12 }] });
});

it('holds an order on credit until the lender’s code is typed', async () => {
  const phone = phoneOf('rosa');
  const { basket } = await withCola(phone);
  const orderId = await phone.orders.createPropagaOrder({ ...terms, basket, paymentMethod: 'CREDIT' });
  // Until the code is typed, the order cannot be read, even by the shop that placed it.
  await expect(phone.orders.fetchOrder(orderId)).rejects.toThrow();
  await expect(phone.orders.confirmShoppingOrder({ orderId, accessCode: '9999' })).rejects.toThrow();
  // The code is right but the shop is not: another shop is told that there is no such order.
  // Neither failed attempt uses the order up, since the confirmation below still succeeds.
  await expect(phoneOf('pilar').orders.confirmShoppingOrder({ orderId, accessCode: '1234' })).rejects.toThrow(
    'Order not found',
  );
  // The code stays valid after it has been sent again.
  await phone.orders.resendConfirmationShoppingOrder(orderId);
  await phone.orders.confirmShoppingOrder({ orderId, accessCode: '1234' });
  await phone.orders.resendDeliveryWord(orderId);
  const { paymentMethod, creditTransactionInfo } = await phone.orders.fetchOrder(orderId);
  expect(paymentMethod).toBe('CREDIT');
  // The payment date must have been turned into a `Date`; the JSON of an answer can hold it only
  // as text or a number.
  expect(creditTransactionInfo!.paymentDate).toBeInstanceOf(Date);
});

it.each([
  { what: 'that has only been offered one', id: 'pilar', creditLimit: 20000, reason: 'no credit' },
  { what: 'that pays late', id: 'tomas', creditLimit: 20000, reason: 'NOT_PAYED' },
  { what: 'beyond its limit', id: 'rosa', creditLimit: 300, reason: 'AMOUNT_IS_MAJOR' },
])('sells nothing on credit to a shop $what', async ({ id, creditLimit, reason }) => {
  const phone = phoneOf(id);
  // Changes the stored account in place and before the order, so the backend decides by this
  // limit. The basket is the same in the three cases, and the expected text tells which rule
  // refused it. Rosa does get credit in the test above, so it is the lowered limit of 300 that
  // stops her here.
  credits(backend.world, backend.world.accountById(id)!).creditLimit = creditLimit;
  const { basket } = await withCola(phone);
  await expect(phone.orders.createPropagaOrder({ ...terms, basket, paymentMethod: 'CREDIT' })).rejects.toThrow(reason);
});

it('takes a coupon by its rules', async () => {
  const phone = phoneOf('rosa');
  const { coupons, orders } = phone;
  // Four packs are 48 bottles: 55680 before taxes, 4454 of IEPS and 9621 of IVA on 60134, together
  // 69755.
  const { basket } = await withCola(phone, 4);
  const typed = async (couponMask: string) => (await coupons.fetchCouponByMask(couponMask)).isValid;
  // The first code is typed in lower case and is valid all the same. `Promise.all` keeps the order
  // of the codes, so the answers can be compared by position.
  expect(await Promise.all(['testcoupon', 'VERANO', 'AGOTADO', 'BIENVENIDA', 'NADA'].map(typed))).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);

  const listed = (await coupons.fetchUserAvailableCoupons()).coupons;
  const priced = async (couponMask: string) => {
    const chosen = listed.filter((coupon) => coupon.couponMask === couponMask);
    // One coupon is sent, so the first result is its own. The discount is taken on the goods and
    // not on the delivery: 6975.5 is rounded up to 6976, and 69755 + 5000 - 6976 leaves 67779 to
    // pay.
    return (await coupons.fetchCouponsOrderUsageSummary({ ...terms, basket, coupons: chosen })).results[0]!;
  };
  // 10 % of 697.55 pesos.
  expect((await priced('TESTCOUPON')).prices).toMatchObject({ couponDiscount: 6976, finalPrice: 69755 + 5000 - 6976 });
  // A coupon can be listed for the shop and still not fit this basket. The summary gives the
  // reason as a text, while ordering with the same coupon, below, is refused with an error.
  expect((await priced('MENOS50')).failReason).toBe('Tu compra es menor al mínimo');

  const coupon = (mask: string) => listed.find(({ couponMask }) => couponMask === mask);
  await expect(orders.createOrder({ ...terms, basket, coupon: coupon('MENOS50') })).rejects.toThrow(
    InvalidCouponRuleError,
  );
  // Keeps the code but changes the id. The refusal shows that an order's coupon is looked up by
  // `couponId`, so a valid code alone is not enough.
  const withdrawn = { ...coupon('TESTCOUPON')!, couponId: 'withdrawn' };
  await expect(orders.createOrder({ ...terms, basket, coupon: withdrawn })).rejects.toThrow(CouponNotFoundError);
  await orders.createOrder({ ...terms, basket, coupon: coupon('TESTCOUPON') });
  // The two refused orders did not use the coupon up, and the order placed costs exactly what the
  // summary had announced.
  expect((await orders.fetchOrders({ numberOfItems: 1 })).orders[0]!.finalPrice).toBe(69755 + 5000 - 6976);
});

it('asks once how a delivery was', async () => {
  const { orders, afterSales } = phoneOf('rosa');
  expect(await orders.fetchLastUnreviewedOrder()).toBeNull();
  const placed = placedOrders(backend.world).find((one) => one.order.shopOwnerId === 'rosa')!;
  // Changes the stored record in place; a changed copy would never reach the backend. Both values
  // count: the order has to be completed and not yet reviewed before it is offered for rating.
  Object.assign(placed, { order: inState(placed.order, 'COMPLETED'), isReviewed: false });

  const order = await orders.fetchLastUnreviewedOrder();
  // The review is filled from the order just read, with its dates turned back into epoch
  // milliseconds. The null answers show that only the main one is needed.
  const stored = await afterSales.saveOrderExperienceReview({
    salesOrder: order!.salesOrderId!,
    actualDeliveryDate: order!.finalDeliveryDate!.getTime(),
    scheduledOrderDate: order!.deliveryDate!.getTime(),
    netsuiteId: order!.shopOwnerInfo!.netsuiteId,
    timestamp: 1,
    mainQualification: 'Mala',
    subQualification: null,
    comments: null,
  });
  expect(stored).toMatchObject({ payAttention: true, qualification: { mainQualification: 'Mala' } });
  // The saved review marks the order as rated, so it is not offered a second time.
  expect(await orders.fetchLastUnreviewedOrder()).toBeNull();
});
