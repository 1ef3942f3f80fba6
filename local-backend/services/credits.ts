import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { Account } from '../../samples/accounts';
import {
  CREDIT_INTEREST,
  DAYS_TO_PAY,
  sampleCredits,
  type SampleCredit,
  type SamplePurchase,
} from '../../samples/financing';
import type { PropagaTransactionDTO, PropagaTransactionsResponseSummaryDTO } from '../../src/domain/financing/propaga';
import { perAccount } from '../perAccount';
import { refusal } from '../refusal';
import { signedIn } from '../signedIn';
import type { World } from '../World';

const DAY = 24 * 60 * 60_000;
/** Whole cents for each purchase that is late. */
const LATE_INTEREST = 15000;

/** What the lenders keep of a shop. */
export const credits = perAccount((account, world) => {
  const none: SampleCredit = { creditLimit: 0, isApproved: false, purchases: [] };
  const { purchases, ...offer } = sampleCredits[account.id] ?? none;
  return {
    ...offer,
    userId: randomUUID(),
    cornerStoreId: randomUUID(),
    /** Of the code that was sent last. */
    verificationId: '',
    purchases: purchases.map((purchase) => purchaseOf(purchase, account, world.now())),
  };
});
export type Credit = ReturnType<typeof credits>;

function purchaseOf(
  { orderId, amount, state, dueIn }: SamplePurchase,
  { id, shop }: Account,
  now: Date,
): PropagaTransactionDTO {
  const due = now.getTime() + dueIn * DAY;
  const paymentDate = new Date(due).toISOString();
  const bought = new Date(due - DAYS_TO_PAY * DAY).toISOString();
  const interests = Math.round((amount * CREDIT_INTEREST) / 100);
  const isPaid = state === 'PAID';
  return {
    id: randomUUID(),
    incrementalID: 347,
    currentState: state,
    status: state.toLowerCase(),
    totalAmount: amount,
    interests,
    totalAmountWithInterests: amount + interests,
    amountPaid: isPaid ? amount + interests : 0,
    createdAt: bought,
    movementDate: bought,
    paymentDate,
    paidDate: isPaid ? paymentDate : null,
    invoicedDate: null,
    updatedAt: bought,
    isInvoiced: false,
    isRefunded: false,
    isTransferred: null,
    metadata: {},
    wholesaler: { name: 'Tolvek' },
    wholesalerTransactionId: orderId,
    netsuiteId: shop?.netsuiteId ?? '',
    customerId: id,
  };
}

const sum = (purchases: PropagaTransactionDTO[], field: 'totalAmountWithInterests' | 'interests' | 'amountPaid') =>
  purchases.reduce((total, purchase) => total + purchase[field], 0);

export const inState = ({ purchases }: Credit, ...states: string[]) =>
  purchases.filter(({ currentState }) => states.includes(currentState));

/** Whole cents. */
export const creditUsed = (credit: Credit) =>
  sum(inState(credit, 'EXPIRED', 'TO_PAY', 'PENDING'), 'totalAmountWithInterests');
export const creditAvailable = (credit: Credit) => Math.max(0, credit.creditLimit * 100 - creditUsed(credit));

export function summaryOf(credit: Credit, state?: string): PropagaTransactionsResponseSummaryDTO {
  const [late, coming] = [inState(credit, 'EXPIRED'), inState(credit, 'TO_PAY')];
  const due = [...late, ...coming].map(({ paymentDate }) => paymentDate).sort();
  return {
    totalAmountPaid: sum(credit.purchases, 'amountPaid'),
    totalInterests: sum(credit.purchases, 'interests'),
    totalAmountToPay: sum([...late, ...coming], 'totalAmountWithInterests'),
    creditLimit: credit.creditLimit * 100,
    creditLimitAvailable: creditAvailable(credit),
    creditUsed: creditUsed(credit),
    totalTransactions: credit.purchases.length,
    totalTransactionsByState: state ? inState(credit, state).length : credit.purchases.length,
    totalAmountToPayExpired: sum(late, 'totalAmountWithInterests'),
    totalAmountToPayUpComing: sum(coming, 'totalAmountWithInterests'),
    latePaymentInterest: late.length ? late.length * LATE_INTEREST : undefined,
    nextOrderToPay: due[0],
  };
}

/** The signed-in shop keeper, when the request is about his own shop. */
export function ownShop(context: Context, world: World) {
  const account = signedIn(context, world);
  if (context.req.param('netsuiteId') !== account.shop?.netsuiteId) throw refusal(403, undefined, 'Not your shop');
  return account;
}
