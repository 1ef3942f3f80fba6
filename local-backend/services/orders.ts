import { Hono } from 'hono';
import type { Account } from '../../samples/accounts';
import { sampleBillingReasons, sampleFiscalRegimes } from '../../samples/invoicing';
import { anOrder, inState } from '../../samples/orders';
import { totals } from '../../samples/totals';
import type { OrderBillingProfile } from '../../src/domain/billing';
import type { Coupon } from '../../src/domain/marketplace/Coupon';
import type { OrderDto } from '../../src/domain/marketplace/Order';
import { catalogue, findProduct, sellable, takeFromStock } from '../catalogue';
import { wholePictureAddresses } from '../pictures';
import { placedOrders, stands } from '../placedOrders';
import { refusal } from '../refusal';
import { onlySignedIn, signedIn } from '../signedIn';
import { part, type World } from '../World';
import { MINIMUM_ORDER } from './baskets';
import { merchants } from './business';
import { couponsOnOffer, priceWithCoupon, type PricedOrder } from './coupons';
import { accountAtLender, decide } from './credits';

/** Orders on credit that wait for the lender's code. */
const unconfirmed = part(() => new Map<string, { order: OrderDto; fiscalData?: OrderBillingProfile }>());

interface OrderRequest extends PricedOrder {
  coupon?: Coupon;
  deliveryDate: number;
  withBill: boolean;
  fiscalData?: OrderBillingProfile;
  paymentMethod: 'CASH' | 'CREDIT' | 'CARD';
}

/** Places orders, and tells and changes what became of them. */
export function orders(world: World) {
  const app = new Hono().use(wholePictureAddresses, onlySignedIn(world));
  const placed = placedOrders(world);
  const waiting = unconfirmed(world);

  function refuseShortStock(account: Account, { orderItems }: Pick<OrderDto, 'orderItems'>) {
    const short = orderItems
      .map(({ product: { productId }, quantity }) => ({
        productId,
        quantity,
        availableQuantity: sellable(
          findProduct(world, (one) => one.productId === productId),
          account,
        ),
      }))
      .filter(({ quantity, availableQuantity }) => quantity > availableQuantity)
      .map(({ productId, availableQuantity }) => ({ productId, availableQuantity }));
    if (short.length) throw refusal(400, 'PRODUCTS_NOT_IN_STOCK', 'Some products are not in stock', short);
  }

  function refuseUnlessLent(account: Account, { prices }: OrderDto) {
    const credit = accountAtLender(world, account);
    if (credit.lender !== 'PROPAGA' || !credit.isApproved) throw refusal(400, undefined, 'The shop has no credit');
    const decision = decide(credit, prices.finalPrice);
    if (decision !== 'APPROVED') throw refusal(400, undefined, `The lender refused the purchase: ${decision}`);
  }

  function newOrder(account: Account, request: OrderRequest) {
    if (!request.orderItems.length) throw refusal(400, 'CAN_NOT_PERFORM_BASKET_CHECKOUT', 'The basket is empty');
    refuseShortStock(account, request);
    if (totals(request.orderItems, account.locationId).priceAfterTaxes < MINIMUM_ORDER) {
      throw refusal(400, 'CAN_NOT_PERFORM_BASKET_CHECKOUT', 'The order is below the minimum');
    }
    const coupon = couponsOnOffer(world).find(({ couponId }) => couponId === request.coupon?.couponId);
    if (request.coupon && !coupon) throw refusal(404, 'COUPON_NOT_FOUND', 'Coupon not found');
    const priced = coupon && priceWithCoupon({ account, world, coupon, order: request });
    if (priced?.failReason) throw refusal(400, 'INVALID_COUPON_RULE', priced.failReason);
    return anOrder(account, {
      ...request,
      coupon,
      couponDiscount: priced?.prices.couponDiscount,
      lines: request.orderItems,
      number: placed.length + waiting.size + 1,
      createdAt: world.now(),
    });
  }

  function place(account: Account, order: OrderDto, fiscalData?: OrderBillingProfile) {
    for (const { product, quantity } of order.orderItems) takeFromStock(world, account, product.productId, quantity);
    placed.unshift({ order, isReviewed: false, fiscalData });
  }

  const ownOrder = (account: Account, orderId: string) => {
    const found = placed.find(({ order }) => order.orderId === orderId && order.shopOwnerId === account.id);
    if (!found) throw refusal(404, 'ORDER_NOT_FOUND', 'Order not found');
    return found;
  };
  const waitingOrder = (account: Account, orderId: string) => {
    const found = waiting.get(orderId);
    if (found?.order.shopOwnerId !== account.id) throw refusal(404, 'ORDER_NOT_FOUND', 'Order not found');
    return found;
  };

  app.post('/v2/orders/:userId', async (context) => {
    const account = signedIn(context, world);
    const request = await context.req.json<OrderRequest>();
    const order = newOrder(account, request);
    place(account, order, request.fiscalData);
    return context.json({ shortId: order.shortId, orderId: order.orderId }, 201);
  });

  app.post('/v1/:userId/propaga', async (context) => {
    const account = signedIn(context, world);
    const request = await context.req.json<OrderRequest>();
    const order = newOrder(account, request);
    refuseUnlessLent(account, order);
    waiting.set(order.orderId, { order, fiscalData: request.fiscalData });
    return context.json({ orderId: order.orderId }, 201);
  });
  app.put('/v1/propaga/:orderId/confirm', async (context) => {
    const { code } = await context.req.json<{ code: string }>();
    const account = signedIn(context, world);
    const { order, fiscalData } = waitingOrder(account, context.req.param('orderId'));
    // The same code as for signing in: nobody has to look for another.
    if (code !== account.accessCode) throw refusal(400, 'ACCESS_CODE_NOT_FOUND', 'The code is not valid');
    refuseShortStock(account, order);
    refuseUnlessLent(account, order);
    waiting.delete(order.orderId);
    place(account, order, fiscalData);
    return context.json({ orderId: order.orderId });
  });
  app.post('/v1/propaga/resend-confirmation-code/:orderId', (context) => {
    const { orderId } = waitingOrder(signedIn(context, world), context.req.param('orderId')).order;
    return context.json({ orderId });
  });

  app.get('/orders', (context) => {
    const { id } = signedIn(context, world);
    const skip = Number(context.req.query('skip') ?? 0);
    const limit = Number(context.req.query('limit') ?? 10);
    const own = placed.filter(({ order }) => order.shopOwnerId === id).map(({ order }) => order);
    return context.json({ skip, limit, total: own.length, orders: own.slice(skip, skip + limit) });
  });
  app.get('/orders/evaluation', (context) => {
    const { id } = signedIn(context, world);
    const unreviewed = placed.find(
      ({ order, isReviewed }) => order.shopOwnerId === id && order.state === 'COMPLETED' && !isReviewed,
    );
    return context.json(unreviewed?.order ?? {});
  });
  /** How many card terminals the shop has ordered; one that it works with came from somewhere. */
  app.get('/orders/check-tpv', (context) => {
    const { id } = signedIn(context, world);
    const { terminal } = catalogue(world);
    const ordered = placed
      .filter(({ order }) => order.shopOwnerId === id && stands(order))
      .flatMap(({ order }) => order.orderItems)
      .filter(({ product }) => product.productId === terminal.productId)
      .reduce((sum, line) => sum + line.quantity, 0);
    const quantity = Math.max(ordered, merchants(world).get(id)?.serialNumber ? 1 : 0);
    return context.json({ hasTpvOrder: quantity > 0, quantity });
  });

  app.get('/orders/:userId/:orderId', (context) =>
    context.json(ownOrder(signedIn(context, world), context.req.param('orderId')).order),
  );
  app.delete('/orders/:userId/:orderId', (context) => {
    const account = signedIn(context, world);
    const found = ownOrder(account, context.req.param('orderId'));
    if (!['VALIDATION_IN_PROGRESS', 'CREATION_IN_PROCESS', 'CREATED'].includes(found.order.state)) {
      throw refusal(400, 'ORDER_CAN_NOT_BE_CANCELLED', 'The order can no longer be cancelled');
    }
    for (const { product, quantity } of found.order.orderItems) {
      takeFromStock(world, account, product.productId, -quantity);
    }
    found.order = inState(found.order, 'CANCELLED');
    return context.json({});
  });
  app.patch('/orders/:userId/:orderId', async (context) => {
    const found = ownOrder(signedIn(context, world), context.req.param('orderId'));
    const { withBill } = await context.req.json<{ withBill?: boolean }>();
    found.order = { ...found.order, withBill: withBill ?? found.order.withBill };
    return context.json({});
  });
  app.get('/v1/delivery-word/resend/:orderId', (context) => {
    ownOrder(signedIn(context, world), context.req.param('orderId'));
    return context.json({ message: 'Delivery Word Resend Successful' });
  });

  app.get('/v1/fiscal-regimes', (context) => context.json({ regimes: sampleFiscalRegimes() }));
  app.get('/v1/billing-reasons', (context) => context.json({ reasons: sampleBillingReasons() }));

  return app;
}
