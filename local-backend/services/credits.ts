import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { Account } from '../../samples/accounts';
import { DAYS_TO_PAY, sampleCredits, SMALLEST_PURCHASE } from '../../samples/financing';
import type { PropagaTransactionDTO, PropagaTransactionsResponseSummaryDTO } from '../../src/domain/financing/propaga';
import type { PROPAGA_TRANSACTION_STATUS } from '../../src/domain/financing/vocabulary';
import { isCancelled, isCompleted, isRejected, type OrderDto } from '../../src/domain/marketplace/Order';
import type { PropagaCreditStatus } from '../../src/domain/marketplace/paymentOptions';
import { perAccount } from '../perAccount';
import { placedOrders } from '../placedOrders';
import { refusal } from '../refusal';
import { signedIn } from '../signedIn';
import type { World } from '../World';

const DAY = 24 * 60 * 60_000;
/** Whole cents for each purchase that is late. */
const LATE_INTEREST = 15000;

/** What the lenders keep of a shop. */
export const credits = perAccount(({ id }) => ({
  ...(sampleCredits[id] ?? { lender: undefined, creditLimit: 0, isApproved: false }),
  userId: randomUUID(),
  cornerStoreId: randomUUID(),
  /** Of the code that was sent last. */
  verificationId: '',
  /** Opens the payment page; each new one takes the place of the last. */
  authenticationId: '',
  /** When each purchase was paid on that page, by its id. */
  paidAt: new Map<string, Date>(),
}));

/** Whoever is late pays within as many days again. */
function stateOf({ state }: OrderDto, due: number, now: number): PROPAGA_TRANSACTION_STATUS {
  if (isCancelled(state) || isRejected(state)) return 'CANCELED';
  if (!isCompleted(state)) return 'PENDING';
  if (due > now) return 'TO_PAY';
  return due > now - DAYS_TO_PAY * DAY ? 'EXPIRED' : 'PAID';
}

function purchaseOf(order: OrderDto, now: number, paidAt: Map<string, Date>): PropagaTransactionDTO {
  const { id, incrementalID, totalAmount, interests, totalAmountWithInterests, paymentDate } =
    order.creditTransactionInfo!;
  const due = new Date(paymentDate!);
  const bought = new Date(order.createdAt).toISOString();
  const currentState = paidAt.has(id) ? 'PAID' : stateOf(order, due.getTime(), now);
  const isPaid = currentState === 'PAID';
  return {
    id,
    incrementalID,
    currentState,
    status: currentState.toLowerCase(),
    totalAmount,
    interests,
    totalAmountWithInterests,
    amountPaid: isPaid ? totalAmountWithInterests : 0,
    createdAt: bought,
    movementDate: bought,
    paymentDate: due.toISOString(),
    paidDate: isPaid ? (paidAt.get(id) ?? due).toISOString() : null,
    invoicedDate: null,
    updatedAt: bought,
    isInvoiced: false,
    isRefunded: false,
    isTransferred: null,
    metadata: {},
    wholesaler: { name: 'Tolvek' },
    wholesalerTransactionId: order.orderId,
    netsuiteId: order.shopOwnerInfo!.netsuiteId,
    customerId: order.shopOwnerId,
  };
}

const sum = (purchases: PropagaTransactionDTO[], field: 'totalAmountWithInterests' | 'interests' | 'amountPaid') =>
  purchases.reduce((total, purchase) => total + purchase[field], 0);

/** What a shop bought on credit, and what that leaves. */
export function accountAtLender(world: World, account: Account) {
  const credit = credits(world, account);
  const purchases = placedOrders(world)
    .filter(({ order }) => order.shopOwnerId === account.id && order.creditTransactionInfo)
    .map(({ order }) => purchaseOf(order, world.now().getTime(), credit.paidAt));
  const inState = (...states: string[]) => purchases.filter(({ currentState }) => states.includes(currentState));
  const creditUsed = sum(inState('EXPIRED', 'TO_PAY', 'PENDING'), 'totalAmountWithInterests');
  /** Whole cents. */
  const creditAvailable = Math.max(0, credit.creditLimit * 100 - creditUsed);

  return {
    ...credit,
    creditAvailable,
    inState,
    summary(state: string): PropagaTransactionsResponseSummaryDTO {
      const [late, coming] = [inState('EXPIRED'), inState('TO_PAY')];
      return {
        totalAmountPaid: sum(purchases, 'amountPaid'),
        totalInterests: sum(purchases, 'interests'),
        totalAmountToPay: sum([...late, ...coming], 'totalAmountWithInterests'),
        creditLimit: credit.creditLimit * 100,
        creditLimitAvailable: creditAvailable,
        creditUsed,
        totalTransactions: purchases.length,
        totalTransactionsByState: inState(state).length,
        totalAmountToPayExpired: sum(late, 'totalAmountWithInterests'),
        totalAmountToPayUpComing: sum(coming, 'totalAmountWithInterests'),
        latePaymentInterest: late.length ? late.length * LATE_INTEREST : undefined,
        nextOrderToPay: [...late, ...coming].map(({ paymentDate }) => paymentDate).sort()[0],
      };
    },
  };
}

/** What the lender says of a purchase of so many cents. */
export function decide(
  { inState, creditAvailable }: ReturnType<typeof accountAtLender>,
  amount: number,
): PropagaCreditStatus {
  if (inState('EXPIRED').length) return 'NOT_PAYED';
  if (amount < SMALLEST_PURCHASE * 100) return 'MINIM_CREDIT';
  return amount > creditAvailable ? 'AMOUNT_IS_MAJOR' : 'APPROVED';
}

/** The signed-in shop keeper, when the request is about his own shop. */
export function ownShop(context: Context, world: World) {
  const account = signedIn(context, world);
  if (context.req.param('netsuiteId') !== account.shop?.netsuiteId) throw refusal(403, undefined, 'Not your shop');
  return account;
}
