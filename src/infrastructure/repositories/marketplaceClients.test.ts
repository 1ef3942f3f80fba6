/*
 * Runs the shop's repository clients against scripted replies and checks both sides of them: the
 * requests they send and the domain values or errors they give back. A test queues its replies
 * with `answering`, calls a client built on the session of `rosa`, then compares the recorded
 * requests with what was returned. Replies are used up in the order of the requests, so a queue
 * must match the sequence of calls a client makes, including the extra reads it adds by itself.
 * The fixtures below describe one basket twice, as domain objects and as wire data, and much of
 * the testing is about the translation between the two.
 */
import { BasketNotFoundError, NetworkError, ProductsNotInStockError, UnknownError } from '@/domain/errors';
import { aProduct } from '../../../samples/aProduct';
import { anEmptyBasket, type Basket } from '@/domain/marketplace/Basket';
import type { Coupon } from '@/domain/marketplace/Coupon';
import { productToProductDto } from '@/domain/marketplace/Product';
import type { CreateOrderInput } from '@/ports/repositories/OrdersRepository';
import { answering, lost, refusal, signedInAs, success } from '@/testing/answering';
import { HttpFailure } from '../http/failures';
import { AfterSalesRepositoryApi } from './AfterSalesRepositoryApi';
import { BannersRepositoryApi } from './BannersRepositoryApi';
import { BasketsRepositoryApi } from './BasketsRepositoryApi';
import { BillingRepositoryApi } from './BillingRepositoryApi';
import { CouponsRepositoryApi } from './CouponsRepositoryApi';
import { MarketplaceRepositoryFake } from './MarketplaceRepositoryFake';
import { OrdersRepositoryApi } from './OrdersRepositoryApi';
import { PublicHolidaysRepositoryApi } from './PublicHolidaysRepositoryApi';

const rosa = signedInAs('rosa');
/**
 * Months count from 0 here, so this is midnight UTC on 2 March 2026.
 */
const MOMENT = Date.UTC(2026, 2, 2);
const product = aProduct('1');
const wire = productToProductDto(product);

const emptyBasket = anEmptyBasket();
const createdAt = new Date(MOMENT);
/**
 * The domain form of the basket: the product is a domain product and the times are `Date` objects.
 */
const basket: Basket = { ...emptyBasket, basketItems: [{ product, quantity: 4, createdAt, updatedAt: createdAt }] };
/**
 * The same line as it travels: the product as a DTO and the times as epoch milliseconds. Keep it
 * in step with `basket`, because the tests expect one to turn into the other.
 */
const orderItems = [{ product: wire, quantity: 4, createdAt: MOMENT, updatedAt: MOMENT }];
const wireBasket = { ...basket, basketItems: orderItems };

beforeEach(() => {
  // Refusals and lost connections are provoked on purpose below, so debug and error output is
  // silenced before each test.
  for (const method of ['debug', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});

describe('baskets', () => {
  it('reads the basket after a change that was answered without it', async () => {
    // The change is answered with null, so the client has no basket to return and must send a GET.
    // Had the first reply held the basket, as in the test of whole products below, no second
    // request would follow.
    const network = answering(success(null), success(wireBasket));
    expect(await new BasketsRepositoryApi(rosa).addProduct({ product })).toEqual(basket);
    expect(network.sent).toEqual(['POST /baskets/rosa/items', 'GET /baskets/rosa']);
  });

  it('creates the basket of a new shop keeper on the first read', async () => {
    // The creation is answered without a basket, which is why a third request is needed to return
    // one.
    const network = answering(refusal('BASKET_NOT_FOUND'), success(), success(emptyBasket));
    expect(await new BasketsRepositoryApi(rosa).fetchBasket({ updateBasket: true })).toEqual(emptyBasket);
    // `updateBasket=true` belongs to the first read only; the read after the creation goes without
    // it.
    expect(network.sent).toEqual(['GET /baskets/rosa?updateBasket=true', 'POST /baskets/rosa', 'GET /baskets/rosa']);
    expect(network.requests[1]!.body).toEqual({ basketItems: [] });
  });

  // The number of requests shows where the client gives up: after 1 when the refusal has another
  // code, after 2 when the creation is lost, and after 3 when the basket is still missing. The
  // last case proves that the creation is tried once and not in a loop.
  it.each([
    { what: 'another refusal', replies: [refusal('OTHER')], sent: 1, failure: UnknownError },
    { what: 'a creation that fails', replies: [refusal('BASKET_NOT_FOUND'), lost], sent: 2, failure: NetworkError },
    {
      what: 'a basket that stays away',
      replies: [refusal('BASKET_NOT_FOUND'), success(), refusal('BASKET_NOT_FOUND')],
      sent: 3,
      failure: BasketNotFoundError,
    },
  ])('fails for $what', async ({ replies, sent, failure }) => {
    const network = answering(...replies);
    await expect(new BasketsRepositoryApi(rosa).fetchBasket()).rejects.toThrow(failure);
    expect(network.sent).toHaveLength(sent);
  });

  it('sends whole products with their quantities', async () => {
    // Four changes are answered with a basket and the emptying with nothing. A change whose answer
    // already holds the basket needs no read, so exactly five requests are expected.
    const network = answering(...Array.from({ length: 4 }, () => success(wireBasket)), success());
    const client = new BasketsRepositoryApi(rosa);
    // No quantity is given, and the request below carries 1. The returned basket still has 4,
    // since it is taken from the reply and not worked out from the request.
    expect(await client.addProduct({ product })).toEqual(basket);
    await client.addItemsBatch({ itemsBatch: [{ product, quantity: 8 }] });
    await client.updateProduct({ productId: 'p/1', quantity: 12 });
    await client.removeProduct('p/1');
    expect(await client.emptyBasket()).toBeUndefined();
    expect(network.requests.map(({ line, body }) => [line, body])).toEqual([
      ['POST /baskets/rosa/items', { product: wire, quantity: 1 }],
      ['POST /baskets/rosa/itemsBatch', { items: [{ product: wire, quantity: 8 }] }],
      ['PATCH /baskets/rosa/items/p/1', { quantity: 12 }],
      ['DELETE /baskets/rosa/items/p/1', undefined],
      ['DELETE /baskets/rosa', undefined],
    ]);
  });
});

describe('coupons and orders', () => {
  const coupon = { couponId: '1', couponMask: 'SURTE10' } as Coupon;
  // The part that a price request and an order have in common. The delivery date is already in
  // epoch milliseconds and is sent unchanged.
  const terms = { deliveryCost: 5000, deliveryDate: MOMENT, withBill: false, paymentMethod: 'CASH' as const };
  const order: CreateOrderInput = { ...terms, basket, coupon };

  it('asks what an order costs with a coupon', async () => {
    const priced = { couponId: '1', prices: { finalPrice: 100 } };
    // The second result has null for its prices, and the client must leave it out: two results
    // arrive and one is returned.
    const network = answering(success({ results: [priced, { couponId: '2', prices: null }] }));
    const client = new CouponsRepositoryApi(rosa);
    expect(await client.fetchCouponsOrderUsageSummary({ ...terms, basket, coupons: [coupon] })).toEqual({
      results: [priced],
    });
    // The basket does not travel as such: its lines go into `order.orderItems` in wire form,
    // beside the terms. Comparing the whole request also catches a stray field or a missing
    // authorization.
    expect(network.requests).toEqual([
      {
        line: 'POST /v2/coupons/order/break-down-prices',
        body: { coupons: [coupon], order: { ...terms, orderItems } },
        authorization: 'Bearer a-token',
      },
    ]);
  });

  it('checks a typed code', async () => {
    // `more` is a field the client does not know. It must be dropped, because `toEqual` below
    // would fail on an additional key.
    const network = answering(success({ isValid: false, reasons: ['a', 'b'], more: 1 }));
    const answer = await new CouponsRepositoryApi(rosa).fetchCouponByMask('nada');
    expect(answer).toEqual({ isValid: false, reasons: ['a', 'b'] });
    expect(network.requests[0]).toMatchObject({ line: 'POST /shopOwners/validate-mask', body: { couponMask: 'nada' } });
  });

  it('places an order for cash, or on credit', async () => {
    // The two kinds of order answer with different identifiers: a cash order gives its `shortId`,
    // an order on credit the `orderId` that confirming and resending the code need afterwards.
    const network = answering(success({ shortId: 'Y2HTY7W9' }), success({ orderId: 'order-1' }), success(), success());
    const client = new OrdersRepositoryApi(rosa);
    expect(await client.createOrder(order)).toBe('Y2HTY7W9');
    expect(await client.createPropagaOrder({ ...order, paymentMethod: 'CREDIT', coupon: undefined })).toBe('order-1');
    await client.confirmShoppingOrder({ orderId: 'order-1', accessCode: '0123' });
    await client.resendConfirmationShoppingOrder('order-1');
    // `toEqual` treats an undefined property as absent, so the order on credit, placed with
    // `coupon: undefined`, is expected simply without a coupon.
    expect(network.requests.map(({ line, body }) => [line, body])).toEqual([
      ['POST /v2/orders/rosa', { ...terms, orderItems, coupon }],
      ['POST /v1/rosa/propaga', { ...terms, orderItems, paymentMethod: 'CREDIT' }],
      ['PUT /v1/propaga/order-1/confirm', { code: '0123' }],
      ['POST /v1/propaga/resend-confirmation-code/order-1', {}],
    ]);
  });

  // The second case has no stock data in the refusal; the error must then carry an empty list, so
  // that its readers can go through `data` without a check.
  it.each([{ data: [{ productId: '1', availableQuantity: 2 }] }, { data: undefined }])(
    'tells which products are short of stock: $data',
    async ({ data }) => {
      const short = refusal('PRODUCTS_NOT_IN_STOCK', { message: 'short', data });
      answering(short, short, short, short);
      const client = new OrdersRepositoryApi(rosa);
      // Building this array starts the four calls at once, before the first is awaited. Their
      // replies are identical, so it does not matter which call gets which.
      for (const refused of [
        client.createOrder(order),
        client.createPropagaOrder(order),
        client.confirmShoppingOrder({ orderId: '1', accessCode: '1' }),
        client.resendConfirmationShoppingOrder('1'),
      ]) {
        await expect(refused).rejects.toEqual(new ProductsNotInStockError('short', data ?? []));
      }
    },
  );

  it('reads, lists and cancels the orders of the signed-in shop, with what belongs to an order alone', async () => {
    const told = { orderId: 'order-1', shortId: 'Y2HTY7W9', state: 'CREATED', prices: { finalPrice: 12000 } };
    // The delivery date is one millisecond later than the creation, so that a mix-up of the two
    // fields would show.
    const dates = { createdAt, deliveryDate: new Date(MOMENT + 1) };
    // The two dates arrive in different forms, `createdAt` as ISO text and `deliveryDate` as a
    // number, and both must come out as `Date`. `internal` stands for a field that must not get
    // through.
    const dto = { ...told, createdAt: createdAt.toISOString(), deliveryDate: MOMENT + 1, orderItems, internal: 1 };
    // `skip` arrives as the text '10' and is expected as the number 10.
    const network = answering(success(dto), success({ skip: '10', limit: 5, orders: [dto] }), success(), success());
    const client = new OrdersRepositoryApi(rosa);

    const read = await client.fetchOrder('order-1');
    // Within an order line only the product is converted; its `createdAt` and `updatedAt` stay
    // numbers, unlike those of a basket line.
    expect(read).toEqual({ ...told, ...dates, orderItems: [{ ...orderItems[0], product }] });
    // `toEqual` cannot tell a missing key from one that is undefined, so the absence of the key is
    // checked separately.
    expect(read).not.toHaveProperty('finalDeliveryDate');
    // An entry of the list is flatter than a full order: 12000 moves from `prices.finalPrice` to
    // `finalPrice`, and the lines give way to one `imageUrl`.
    expect(await client.fetchOrders({ offset: 10, numberOfItems: 5 })).toEqual({
      skip: 10,
      limit: 5,
      orders: [{ ...told, ...dates, prices: undefined, finalPrice: 12000, imageUrl: '1.png' }],
    });
    await client.resendDeliveryWord('order-1');
    await client.cancelOrder('order-1');
    expect(network.sent).toEqual([
      'GET /orders/rosa/order-1',
      'GET /orders?skip=10&limit=5&shopOwnerId=rosa',
      'GET /v1/delivery-word/resend/order-1',
      'DELETE /orders/rosa/order-1',
    ]);
  });

  it('changes only what it is told, and finds no order to rate in an empty answer', async () => {
    // The first reply is for the update. The other two, an empty object and an empty text, are two
    // ways of saying that there is no order to rate, and both must become null.
    const network = answering(success(), success({}), success(''));
    const client = new OrdersRepositoryApi(rosa);
    await client.updateOrder({ orderId: 'order-1', withBill: true });
    expect(network.requests[0]).toMatchObject({ line: 'PATCH /orders/rosa/order-1', body: { withBill: true } });
    expect([await client.fetchLastUnreviewedOrder(), await client.fetchLastUnreviewedOrder()]).toEqual([null, null]);
  });
});

it.each([
  { what: 'holidays', read: () => new PublicHolidaysRepositoryApi(rosa).fetchPublicHolidays(), none: [] },
  { what: 'order to rate', read: () => new OrdersRepositoryApi(rosa).fetchLastUnreviewedOrder(), none: null },
  { what: 'profiles', read: () => new BillingRepositoryApi(rosa).fetchBillingProfiles(), none: { profiles: [] } },
])("takes a 404 for no $what, unless it is a gateway's page", async ({ read, none }) => {
  // The first 404 has a body with a code and means that there is nothing to show. The second is an
  // HTML page that says nothing about the data, so turning it into an empty result would hide a
  // failure.
  answering(refusal('NOT_FOUND', { status: 404 }), { status: 404, body: '<html>' });
  expect(await read()).toEqual(none);
  await expect(read()).rejects.toThrow();
});

describe('what stands around the orders', () => {
  it('reads holidays and banners', async () => {
    const banners = [
      { name: 'b', position: 1 },
      { name: 'a', position: 0 },
    ];
    // The first four replies are for the holidays. A null list and a null body both read as no
    // holidays, while a 500 has to surface as an `HttpFailure` and must not pass for an empty
    // list.
    const network = answering(
      success({ publicHolidays: [{ date: '2026-05-01' }] }),
      success({ publicHolidays: null }),
      success(null),
      refusal('OTHER', { status: 500 }),
      success(banners),
    );
    const holidays = new PublicHolidaysRepositoryApi(rosa);
    expect(await holidays.fetchPublicHolidays()).toEqual([{ date: '2026-05-01' }]);
    expect([await holidays.fetchPublicHolidays(), await holidays.fetchPublicHolidays()]).toEqual([[], []]);
    await expect(holidays.fetchPublicHolidays()).rejects.toThrow(HttpFailure);
    // Position 1 stays ahead of position 0: the client hands the banners on in the order received
    // and does not sort them.
    expect(await new BannersRepositoryApi(rosa).getBanners()).toEqual(banners);
    // The first three requests are the holiday reads checked above; the slice leaves the failed
    // fourth one and the banners.
    expect(network.sent.slice(3)).toEqual(['GET /v1/public-holidays', 'GET /v2/banners']);
  });

  it('leaves a trace of a refused rating, without the token', async () => {
    answering(refusal('OTHER', { message: 'no' }), lost);
    const traces: string[] = [];
    // The logger only collects texts. The casts to `never` let this partial logger and an empty
    // review through the type check.
    const client = new AfterSalesRepositoryApi(rosa, { log: (text: string) => traces.push(text) } as never);
    await expect(client.saveOrderExperienceReview({} as never)).rejects.toThrow(new UnknownError('no'));
    // One text names the operation and the next holds the failure as JSON. The exact match leaves
    // no room for request headers, where the token travels.
    expect(traces).toEqual([
      'error in saveOrderExperienceReview',
      '{"status":400,"body":{"code":"OTHER","message":"no"}}',
    ]);
    await expect(client.saveOrderExperienceReview({} as never)).rejects.toThrow(NetworkError);
    // A lost connection adds no trace, so the count stays at the 2 texts of the refusal.
    expect(traces).toHaveLength(2);
  });

  it('knows the delivery settings', async () => {
    // Noon on 1 March 2026, a Sunday. The date is built in local time, so the weekday is the same
    // in whatever time zone the test runs.
    jest.useFakeTimers({ now: new Date(2026, 2, 1, 12) });
    const settings = new MarketplaceRepositoryFake();
    expect(await settings.fetchDeliveryDay()).toBe('SUNDAY');
    expect(await settings.fetchDeliveryAmount()).toBe(5000);
    expect(await settings.fetchFreeDeliveryAmount()).toBe(50000);
    settings.setFreeDeliveryAmount(40000);
    expect(await settings.fetchFreeDeliveryAmount()).toBe(40000);
    // Fake timers would otherwise stay in force for a test added after this one.
    jest.useRealTimers();
  });
});
