import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { isWithoutDeliveries } from '../src/domain/marketplace/deliveryDays';
import type { Coupon } from '../src/domain/marketplace/Coupon';
import type { OrderDto, OrderState } from '../src/domain/marketplace/Order';
import type { ProductDto } from '../src/domain/marketplace/Product';
import type { PaymentMethod } from '../src/domain/sales/vocabulary';
import type { Account } from './accounts';
import { sampleCoupons } from './coupons';
import { DAYS_TO_PAY, interestsOn } from './financing';
import { sampleId } from './ids';
import { totals, type Line } from './totals';

interface OrderTerms {
  /** Counts the orders of the marketplace. */
  number: number;
  lines: Line[];
  createdAt: Date;
  /** Milliseconds since 1970. */
  deliveryDate: number;
  paymentMethod: PaymentMethod;
  deliveryCost?: number;
  withBill?: boolean;
  coupon?: Coupon;
  couponDiscount?: number;
}

const sampleLender = {
  id: sampleId(6, 1),
  name: 'Tolvek',
  customizerOptions: { logo: '', minimumCreditLimit: 30000, slug: 'tolvek' },
  createdAt: Date.UTC(2023, 0, 9),
  updatedAt: Date.UTC(2023, 0, 9),
};

function creditOf(number: number, amount: number, createdAt: Date): OrderDto['creditTransactionInfo'] {
  const interests = interestsOn(amount);
  const iVAAmount = Math.round(interests * 0.16);
  const paymentDate = addDays(createdAt, DAYS_TO_PAY).getTime();
  return {
    id: sampleId(7, number),
    incrementalID: number,
    status: 'TO_PAY',
    totalAmount: amount,
    amountPaid: 0,
    interests,
    iVAAmount,
    totalAmountWithInterests: amount + interests,
    isInvoiced: false,
    isRefunded: false,
    wholesalerTransactionId: sampleId(5, number),
    wholesaler: sampleLender,
    createdAt: createdAt.getTime(),
    paymentDate,
    updatedAt: createdAt.getTime(),
  };
}

/** An order as the marketplace takes it: its stock has still to be checked. */
export function anOrder(account: Account, { number, lines, createdAt, coupon, ...terms }: OrderTerms): OrderDto {
  const { deliveryCost = 0, withBill = false, couponDiscount = 0, paymentMethod, deliveryDate } = terms;
  const prices = totals(lines, account.locationId);
  const finalPrice = prices.priceAfterTaxes + deliveryCost - couponDiscount;
  return {
    orderId: sampleId(5, number),
    // Eight letters and digits that do not tell how many orders there are.
    shortId: ((number * 2654435761) % 36 ** 8).toString(36).toUpperCase().padStart(8, '0'),
    shopOwnerId: account.id,
    state: 'VALIDATION_IN_PROGRESS',
    stateDetails: { id: '', text: '', state: 'VALIDATION_IN_PROGRESS' },
    prices: {
      ...prices,
      priceAfterTaxesWithoutDiscount: prices.priceAfterTaxes,
      deliveryCost,
      couponDiscount,
      finalPrice,
    },
    createdAt: createdAt.getTime(),
    coupon,
    deliveryDate,
    withBill,
    orderItems: lines,
    externalId: String(number),
    shopOwnerInfo: {
      id: account.id,
      role: account.role,
      companyId: `company-${account.id}`,
      shopId: account.shop?.id ?? '',
      shopName: account.shop?.name ?? '',
      name: [account.name, account.fatherLastName, account.motherLastName].join(' '),
      address: account.shop?.address,
      email: account.email,
      phoneNumber: account.phoneNumber,
      netsuiteId: account.shop?.netsuiteId ?? '',
      netsuiteExternalId: account.shop?.netsuiteExternalId ?? '',
    },
    paymentMethod,
    commission: 0,
    creditTransactionInfo: paymentMethod === 'CREDIT' ? creditOf(number, finalPrice, createdAt) : undefined,
  };
}

const reasons: Partial<Record<OrderState, string>> = {
  CANCELLED: 'Cancelado por el cliente',
  CANCELLATION_IN_PROGRESS: 'Cancelado por el cliente',
  REJECTED: 'La tienda estaba cerrada',
};

/** Accepted orders have a number in the ERP. */
export const inState = (order: OrderDto, state: OrderState): OrderDto => ({
  ...order,
  state,
  stateDetails: { id: '', text: reasons[state] ?? '', state },
  salesOrderId: /^(VALIDATION|CREATION)/.test(state) ? order.salesOrderId : `SO${3140000 + Number(order.externalId)}`,
  finalDeliveryDate: state === 'COMPLETED' ? addHours(order.deliveryDate!, 3).getTime() : undefined,
});

/** The newest orders, by their state and the days since they were made; older ones were delivered. */
const recent: { state: OrderState; daysAgo: number; paymentMethod?: PaymentMethod }[] = [
  { state: 'VALIDATION_IN_PROGRESS', daysAgo: 0 },
  { state: 'CREATION_IN_PROCESS', daysAgo: 0 },
  { state: 'CREATED', daysAgo: 1 },
  { state: 'IN_DELIVERY', daysAgo: 2 },
  { state: 'IN_DELIVERY', daysAgo: 2, paymentMethod: 'CREDIT' },
  { state: 'CANCELLATION_IN_PROGRESS', daysAgo: 3 },
  { state: 'REJECTED', daysAgo: 6 },
  { state: 'CANCELLED', daysAgo: 9 },
];

/** At seven in the morning. */
function twoDaysAfter(date: Date) {
  const day = startOfDay(addDays(date, 2));
  return addHours(isWithoutDeliveries(day) ? addDays(day, 1) : day, 7).getTime();
}

function withCoupon(now: Date) {
  const coupon = sampleCoupons(now).find(({ couponMask }) => couponMask === 'SECRETO20')!;
  return { coupon, couponDiscount: coupon.discountAmount };
}

/** Sixty orders of a shop that buys every few days, the newest first. */
export const sampleOrders = (account: Account, products: ProductDto[], now: Date): OrderDto[] =>
  Array.from({ length: 60 }, (_, index) => {
    const {
      state,
      daysAgo,
      paymentMethod = 'CASH',
    } = recent[index] ?? {
      state: index % 11 === 0 ? 'CANCELLED' : 'COMPLETED',
      daysAgo: 9 + (index - recent.length + 1) * 5,
      paymentMethod: index % 6 === 0 ? 'CREDIT' : 'CASH',
    };
    const createdAt = subDays(now, daysAgo);
    const lines = Array.from({ length: 3 + (index % 5) }, (_line, line) => {
      const product = products[(index * 37 + line * 53) % products.length]!;
      return { product, quantity: product.displaySize * (1 + ((index + line) % 2)) };
    });
    const order = anOrder(account, {
      number: 60 - index,
      lines,
      createdAt,
      deliveryDate: twoDaysAfter(createdAt),
      paymentMethod,
      withBill: index % 4 === 0,
      // Another day than the shop's own is paid for.
      deliveryCost: index % 7 === 2 ? 5000 : 0,
      ...(index === 9 && withCoupon(now)),
    });
    return inState(order, state as OrderState);
  });

/** The orders of a shop that buys on credit and pays late, the newest first; `after` counts the orders before them. */
export const sampleCreditOrders = (account: Account, products: ProductDto[], now: Date, after: number): OrderDto[] =>
  [3, 12, 24, 55].map((daysAgo, index, { length }) => {
    const createdAt = subDays(now, daysAgo);
    const product = products[index * 41]!;
    const order = anOrder(account, {
      number: after + length - index,
      lines: [{ product, quantity: product.displaySize * 7 }],
      createdAt,
      deliveryDate: twoDaysAfter(createdAt),
      paymentMethod: 'CREDIT',
    });
    return inState(order, 'COMPLETED');
  });

/** A first order, just delivered; `after` counts the orders before it. */
export function sampleDeliveredOrder(account: Account, products: ProductDto[], now: Date, after: number) {
  const createdAt = subDays(now, 4);
  const lines = products.slice(0, 3).map((product) => ({ product, quantity: product.displaySize * 6 }));
  const terms = { number: after + 1, lines, createdAt, deliveryDate: twoDaysAfter(createdAt) };
  return inState(anOrder(account, { ...terms, paymentMethod: 'CASH' }), 'COMPLETED');
}
