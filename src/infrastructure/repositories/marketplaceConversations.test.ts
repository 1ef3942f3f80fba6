import { leaveInStock } from '../../../local-backend/catalogue';
import { placedOrders } from '../../../local-backend/placedOrders';
import { startBackend, type Backend } from '../../../local-backend/startBackend';
import { tokenPair } from '../../../local-backend/tokens';
import { inState } from '../../../samples/orders';
import { settings } from '../../config/settings';
import { InvalidCouponRuleError, ItemAlreadyInBasketError, ProductsNotInStockError } from '../../domain/errors';
import { Basket } from '../../domain/marketplace/Basket';
import { ProductLocationLogic } from '../../domain/marketplace/productAtLocation';
import { signedInAs } from '../http/answering';
import { AfterSalesRepositoryApi } from './AfterSalesRepositoryApi';
import { BasketsRepositoryApi } from './BasketsRepositoryApi';
import { CouponsRepositoryApi } from './CouponsRepositoryApi';
import { OrdersRepositoryApi } from './OrdersRepositoryApi';
import { ProductsRepositoryApi } from './ProductsRepositoryApi';

let backend: Backend;
beforeEach(async () => {
  for (const method of ['debug', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  backend = await startBackend();
  Object.assign(settings, backend.settings);
});
afterEach(() => backend.stop());

/** The clients on the phone of a shop keeper. */
function phoneOf(id: string) {
  const { accessToken } = tokenPair(backend.world.accountById(id)!, new Date());
  const auth = signedInAs(id, { getAuthorizationHeader: async () => `Bearer ${accessToken}` });
  return {
    products: new ProductsRepositoryApi(auth),
    baskets: new BasketsRepositoryApi(auth),
    coupons: new CouponsRepositoryApi(auth),
    orders: new OrdersRepositoryApi(auth),
    afterSales: new AfterSalesRepositoryApi(auth, { log: () => {} } as never),
  };
}

const TOMORROW = Date.now() + 24 * 60 * 60 * 1000;
const terms = { deliveryCost: 5000, deliveryDate: TOMORROW, withBill: false, paymentMethod: 'CASH' as const };

it('finds products by category, words, brand and favour, page by page', async () => {
  const { products } = phoneOf('rosa');
  const categories = await products.fetchCategories({ onlyOffers: false });
  expect(categories).toHaveLength(9);
  expect(categories.reduce((sum, { productsTotal }) => sum + productsTotal, 0)).toBe(300);

  const drinks = await products.fetchProducts({ categoryName: 'DRINKS' });
  expect(drinks.products).toHaveLength(categories.find(({ name }) => name === 'DRINKS')!.productsTotal);
  const subcategories = await products.fetchSubcategories({ externalCategoryId: '602' });
  expect(new Set(drinks.products.map(({ categories: { subCategories } }) => subCategories[0]!.name))).toEqual(
    new Set(subcategories.map(({ name }) => name)),
  );

  const search = { query: 'NECTAR mango', searchByKeyword: true, sort: 'PRICE_DESC', numberOfItems: 1 } as const;
  const first = await products.fetchProducts({ ...search, offset: 0 });
  const second = await products.fetchProducts({ ...search, offset: 1 });
  expect([first, second]).toMatchObject([
    { skip: 0, total: 2 },
    { skip: 1, total: 2 },
  ]);
  const [large, small] = [first, second].map((page) => page.products[0]!);
  expect([large!.name, small!.name]).toEqual(['Néctar de mango Rocialta 1 L', 'Néctar de mango Rocialta 250 ml']);

  const brand = await products.fetchProducts({ brand: 'PINTOCAFÉ', numberOfItems: 5, offset: 0 });
  expect(new Set(brand.products.map(({ brands }) => brands.mainBrand.name))).toEqual(new Set(['Pintocafé']));

  expect(await products.addFavorite({ productExternalId: large!.externalId })).toBe(201);
  expect(await products.fetchFavorites()).toEqual({ [large!.externalId]: true });
  expect((await products.fetchProducts({ onlyFavorites: true })).products).toEqual([large]);
  expect(await products.deleteFavorite({ productExternalId: large!.externalId })).toBe(200);
  expect(await products.fetchFavorites()).toEqual({});

  const offers = await products.fetchOffers({ sort: 'ASC', offset: 0, numberOfItems: 8 });
  expect(offers.products).toHaveLength(8);
  expect(
    offers.products.every(({ locations }) => locations[0]!.prices.oldPrice > locations[0]!.prices.priceAfterTaxes),
  ).toBe(true);
  const picture = await fetch(large!.images.mainImage);
  expect([picture.headers.get('Content-Type'), await picture.text()]).toEqual([
    'image/svg+xml',
    expect.stringContaining('Rocialta'),
  ]);
});

/** Puts a pack of cola into the basket. */
async function withCola({ products, baskets }: ReturnType<typeof phoneOf>, packs = 2) {
  const [cola] = (await products.fetchProducts({ query: 'Refresco de cola' })).products;
  await baskets.fetchBasket();
  const basket = await baskets.addProduct({ product: cola!, quantity: cola!.displaySize * packs });
  return { cola: cola!, basket };
}

it('sells a basket: the stock falls, the order is listed, and a cancellation gives the stock back', async () => {
  const phone = phoneOf('rosa');
  const { baskets, orders, products } = phone;
  expect((await baskets.fetchBasket()).basketItems).toEqual([]);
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
  await expect(baskets.addProduct({ product: cola })).rejects.toThrow(ItemAlreadyInBasketError);
  const sellable = async () => {
    const [location] = (await products.fetchProductDetails(cola.productId)).locations;
    return ProductLocationLogic.getRealQuantityAvailable(location, cola.displaySize);
  };
  const before = await sellable();

  const shortId = await orders.createOrder({ ...terms, basket });
  await baskets.emptyBasket();
  expect(Basket.getTotalQuantity(await baskets.fetchBasket())).toBe(0);
  expect(await sellable()).toBe(before - 24);
  const { orders: listed } = await orders.fetchOrders({ offset: 0, numberOfItems: 10 });
  expect(listed[0]).toMatchObject({ shortId, state: 'VALIDATION_IN_PROGRESS', finalPrice: 39878 });
  expect(listed).toHaveLength(10);

  await orders.updateOrder({ orderId: listed[0]!.orderId, withBill: true });
  await orders.cancelOrder(listed[0]!.orderId);
  expect(await orders.fetchOrder(listed[0]!.orderId)).toMatchObject({ state: 'CANCELLED', withBill: true });
  expect(await sellable()).toBe(before);
  await expect(orders.cancelOrder(listed[0]!.orderId)).rejects.toThrow('no longer be cancelled');
});

it('refuses an order above the stock and tells what is left', async () => {
  const phone = phoneOf('rosa');
  const { cola, basket } = await withCola(phone);
  leaveInStock(backend.world, cola.productId, 12);
  const refused = phone.orders.createOrder({ ...terms, basket });
  await expect(refused).rejects.toThrow(ProductsNotInStockError);
  await expect(refused).rejects.toMatchObject({ data: [{ productId: cola.productId, availableQuantity: 12 }] });
});

it('holds an order on credit until the lender’s code is typed', async () => {
  const phone = phoneOf('rosa');
  const { basket } = await withCola(phone);
  const orderId = await phone.orders.createPropagaOrder({ ...terms, basket, paymentMethod: 'CREDIT' });
  await expect(phone.orders.fetchOrder(orderId)).rejects.toThrow();
  await expect(phone.orders.confirmShoppingOrder({ orderId, accessCode: '9999' })).rejects.toThrow();
  await phone.orders.confirmShoppingOrder({ orderId, accessCode: '1234' });
  const { paymentMethod, creditTransactionInfo } = await phone.orders.fetchOrder(orderId);
  expect(paymentMethod).toBe('CREDIT');
  expect(creditTransactionInfo!.paymentDate).toBeInstanceOf(Date);
});

it('takes a coupon by its rules', async () => {
  const phone = phoneOf('rosa');
  const { coupons, orders } = phone;
  const { basket } = await withCola(phone, 4);
  const typed = async (couponMask: string) => (await coupons.fetchCouponByMask(couponMask)).isValid;
  expect(await Promise.all(['surte10', 'VERANO', 'AGOTADO', 'BIENVENIDA', 'NADA'].map(typed))).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);

  const listed = (await coupons.fetchUserAvailableCoupons()).coupons;
  const priced = async (couponMask: string) => {
    const chosen = listed.filter((coupon) => coupon.couponMask === couponMask);
    return (await coupons.fetchCouponsOrderUsageSummary({ ...terms, basket, coupons: chosen })).results[0]!;
  };
  // 10 % of 697.55 pesos.
  expect((await priced('SURTE10')).prices).toMatchObject({ couponDiscount: 6976, finalPrice: 69755 + 5000 - 6976 });
  expect((await priced('MENOS50')).failReason).toBe('Tu compra es menor al mínimo');

  const coupon = (mask: string) => listed.find(({ couponMask }) => couponMask === mask);
  await expect(orders.createOrder({ ...terms, basket, coupon: coupon('MENOS50') })).rejects.toThrow(
    InvalidCouponRuleError,
  );
  await orders.createOrder({ ...terms, basket, coupon: coupon('SURTE10') });
  expect((await orders.fetchOrders({ numberOfItems: 1 })).orders[0]!.finalPrice).toBe(69755 + 5000 - 6976);
});

it('asks once how a delivery was', async () => {
  const { orders, afterSales } = phoneOf('rosa');
  expect(await orders.fetchLastUnreviewedOrder()).toBeNull();
  const placed = placedOrders(backend.world).find((one) => one.order.shopOwnerId === 'rosa')!;
  Object.assign(placed, { order: inState(placed.order, 'COMPLETED'), isReviewed: false });

  const order = await orders.fetchLastUnreviewedOrder();
  const stored = await afterSales.saveOrderExperienceReview({
    salesOrder: order!.salesOrderId!,
    actualDeliveryDate: order!.finalDeliveryDate!.getTime(),
    scheduledOrderDate: order!.deliveryDate.getTime(),
    netsuiteId: order!.shopOwnerInfo.netsuiteId,
    timestamp: 1,
    mainQualification: 'Mala',
    subQualification: null,
    comments: null,
  });
  expect(stored).toMatchObject({ payAttention: true, qualification: { mainQualification: 'Mala' } });
  expect(await orders.fetchLastUnreviewedOrder()).toBeNull();
});
