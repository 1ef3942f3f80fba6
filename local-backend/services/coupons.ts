import { Hono } from 'hono';
import type { Account } from '../../samples/accounts';
import { sampleCoupons, type WholeCoupon } from '../../samples/coupons';
import { totals, type Line } from '../../samples/totals';
import {
  getDiscountFromAmount,
  type Coupon,
  type CouponRuleType,
  type CouponsOrderUsageSummary,
} from '../../src/domain/marketplace/Coupon';
import { wholePictureAddresses } from '../pictures';
import { placedOrders, stands } from '../placedOrders';
import { refusal } from '../refusal';
import { onlySignedIn, signedIn } from '../signedIn';
import { part, type World } from '../World';

export const couponsOnOffer = part((world) => sampleCoupons(world.now()));

/** An order that is priced before it is placed. */
export interface PricedOrder {
  orderItems: Line[];
  /** Whole cents. */
  deliveryCost: number;
  paymentMethod: string;
}

interface Case {
  account: Account;
  world: World;
  coupon: WholeCoupon;
  /** Absent while only a code is checked. */
  order?: PricedOrder;
}

const usedBy = (world: World, matches: (userId: string) => boolean, couponId: string) =>
  placedOrders(world).filter(
    ({ order }) => order.coupon?.couponId === couponId && stands(order) && matches(order.shopOwnerId),
  ).length;

const includes = (list: unknown, value: unknown) => Array.isArray(list) && list.includes(value);

/** Why a rule refuses a coupon; the rules that are not here only choose the products that a coupon lowers. */
const refusals: Partial<Record<CouponRuleType, (value: never, one: Case) => string | false>> = {
  FIRST_PURCHASE: (only: boolean, { world, account }) =>
    only && placedOrders(world).some(({ order }) => order.shopOwnerId === account.id) && 'Solo para tu primera compra',
  GLOBAL_USE: (most: number, { world, coupon }) =>
    usedBy(world, () => true, coupon.couponId) >= most && 'Este cupón se agotó',
  USAGE_COUNT: (most: number, { world, account, coupon }) =>
    usedBy(world, (userId) => userId === account.id, coupon.couponId) >= most && 'Ya usaste este cupón',
  MINIMUM_PRICE: (least: number, { account, order }) =>
    !!order && totals(order.orderItems, account.locationId).priceAfterTaxes < least && 'Tu compra es menor al mínimo',
  MINIMUM_AMOUNT_OF_PRODUCTS: (over: number, { order }) =>
    !!order && order.orderItems.reduce((sum, { quantity }) => sum + quantity, 0) <= over && 'Te faltan artículos',
  PAYMENT_TYPE: (method: string, { order }) =>
    !!order && order.paymentMethod !== method && 'No aplica para esta forma de pago',
  PRESALES_VISIT_DAY: (weekDay: number, { world }) =>
    world.now().getDay() === weekDay && 'No aplica el día de tu visita de preventa',
  SALES_CHANNEL: (channel: unknown) => ![channel].flat().includes('MARKETPLACE') && 'No aplica en la aplicación',
  REQUIRED_COUPON: (couponId: string, { world, account }) =>
    !usedBy(world, (userId) => userId === account.id, couponId) && 'Antes debes usar otro cupón',
  GROUP_OF_SHOPKEEPERS: (ids: string[], { account }) => !includes(ids, account.id) && 'No aplica para tu tienda',
  EXCLUDED_SHOPKEEPERS: (ids: string[], { account }) => includes(ids, account.id) && 'No aplica para tu tienda',
  GRANTED_LOCATION: (ids: string[], { account }) => !includes(ids, account.locationId) && 'No aplica en tu zona',
  RESTRICTED_LOCATION: (ids: string[], { account }) => includes(ids, account.locationId) && 'No aplica en tu zona',
  GRANTED_ZIP_CODES: (codes: string[], { account }) =>
    !includes(codes, account.shop?.address.zipCode) && 'No aplica en tu zona',
  RESTRICTED_ZIP_CODES: (codes: string[], { account }) =>
    includes(codes, account.shop?.address.zipCode) && 'No aplica en tu zona',
  RESTRICTED_STATE: (states: string[], { account }) =>
    includes(states, account.shop?.address.state) && 'No aplica en tu estado',
};

function reasonsAgainst(one: Case): string[] {
  const { coupon, world } = one;
  const now = world.now().getTime();
  if (!coupon.isActive || now <= coupon.startDate || now >= coupon.endDate) return ['Este cupón ya no es válido'];
  return coupon.rules.flatMap(({ type, value }) => refusals[type as CouponRuleType]?.(value as never, one) || []);
}

/** Whether a coupon lowers a product. */
const applies = (coupon: WholeCoupon, { product }: Line) =>
  coupon.rules.every(({ type, value }) => {
    if (type === 'EXCLUDED_PRODUCT') return !includes(value, product.externalId);
    if (type === 'EXCLUDED_BRAND') return !includes(value, product.brands.mainBrand.name);
    if (type === 'EXCLUDED_CATEGORY') return !includes(value, product.categories.mainCategory?.name);
    if (type === 'INCLUDED_PRODUCT') return includes(value, product.externalId);
    if (type === 'PRODUCT_DISCOUNT') return value === product.name;
    return true;
  });

/** What an order costs with a coupon, in whole cents. */
export function priceWithCoupon(one: Case & { order: PricedOrder }): CouponsOrderUsageSummary['results'][number] {
  const { coupon, order, account } = one;
  const [failReason] = reasonsAgainst(one);
  const lowered = order.orderItems.filter((line) => applies(coupon, line));
  if (!failReason && !lowered.length) throw refusal(400, 'ORDER_WITHOUT_DISCOUNTABLE_ITEMS');
  const prices = totals(order.orderItems, account.locationId);
  const amount = totals(lowered, account.locationId).priceAfterTaxes;
  const discount = Math.min(getDiscountFromAmount(coupon, amount), coupon.maxDiscount || Infinity, amount);
  const couponDiscount = failReason ? 0 : Math.round(discount);
  const keptShare = 1 - couponDiscount / prices.priceAfterTaxes;
  return {
    couponId: coupon.couponId,
    failReason,
    excludedItems: order.orderItems.filter((line) => !lowered.includes(line)).map(({ product }) => product.externalId),
    prices: {
      ...prices,
      taxesBreakdown: prices.taxesBreakdown.map(({ type, cost }) => ({ type, cost: Math.round(cost * keptShare) })),
      couponDiscount,
      finalPrice: prices.priceAfterTaxes + order.deliveryCost - couponDiscount,
    },
  };
}

export function coupons(world: World) {
  const app = new Hono().use(wholePictureAddresses, onlySignedIn(world));
  const known = couponsOnOffer(world);

  app.get('/v2/coupons/shopkeepers/:userId', (context) => {
    const account = signedIn(context, world);
    const usable = known.filter((coupon) => coupon.isListable && !reasonsAgainst({ account, world, coupon }).length);
    return context.json({ skip: 0, limit: usable.length, coupons: usable });
  });

  app.post('/shopOwners/validate-mask', async (context) => {
    const account = signedIn(context, world);
    const { couponMask } = await context.req.json<{ couponMask: string }>();
    const coupon = known.find((one) => one.couponMask === couponMask.toUpperCase());
    const reasons = coupon ? reasonsAgainst({ account, world, coupon }) : ['Este cupón no existe'];
    return context.json(reasons.length ? { isValid: false, reasons } : { isValid: true, coupon, reasons });
  });

  app.post('/v2/coupons/order/break-down-prices', async (context) => {
    const account = signedIn(context, world);
    const { coupons: sent, order } = await context.req.json<{ coupons: Coupon[]; order: PricedOrder }>();
    const results = sent.map(({ couponId }) => {
      const coupon = known.find((one) => one.couponId === couponId);
      if (!coupon) throw refusal(404, 'COUPON_NOT_FOUND', 'Coupon not found');
      return priceWithCoupon({ account, world, coupon, order });
    });
    return context.json({ results });
  });

  return app;
}
