import type {
  PropagaTransactionDTO,
  PropagaTransactionsResponse,
  PropagaTransactionsResponseSummaryDTO,
} from '../src/domain/financing/propaga';
import type { CREDIT_PAYMENT_STATUS } from '../src/domain/financing/vocabulary';
import { sampleId } from './ids';

/* The purchases on credit of the component catalogue; those of the local back end follow from its orders. */

/** Day and month of 2023. */
type Day = `${number}/${number}`;

/** The local midnight, as the lender writes it: "Sat, 02 Sep 2023 06:00:00 GMT". */
function on(date: Day) {
  const [day, month] = date.split('/').map(Number);
  return new Date(2023, month! - 1, day).toUTCString();
}

const statuses = { PAID: 'paid-test', TO_PAY: 'toPay-test', EXPIRED: 'expired-test' };

const purchase = (
  currentState: keyof typeof statuses,
  order: number,
  [bought, due, updated]: [Day, Day, Day],
  more?: Partial<PropagaTransactionDTO>,
): PropagaTransactionDTO => ({
  id: sampleId(16, 1),
  incrementalID: 347,
  currentState,
  status: statuses[currentState],
  totalAmount: 100000,
  interests: 2500,
  totalAmountWithInterests: 102500,
  amountPaid: 0,
  createdAt: on(bought),
  movementDate: on(bought),
  paymentDate: on(due),
  paidDate: currentState === 'PAID' ? on(due) : null,
  invoicedDate: null,
  updatedAt: on(updated),
  isInvoiced: false,
  isRefunded: false,
  isTransferred: null,
  metadata: {},
  wholesaler: { name: 'Tolvek' },
  wholesalerTransactionId: currentState === 'EXPIRED' ? sampleId(16, 9) : `test-wholesalerTransactionId-${order}`,
  netsuiteId: 'test-netsuite-id',
  customerId: 'test-customer-id',
  ...more,
});

const page = (
  transactions: PropagaTransactionDTO[],
  summary?: Partial<PropagaTransactionsResponseSummaryDTO>,
): PropagaTransactionsResponse => ({
  transactions,
  summary: {
    totalAmountPaid: 0,
    totalInterests: 0,
    totalAmountToPay: 0,
    creditLimit: 500000,
    creditLimitAvailable: 500000,
    creditUsed: 1000000,
    totalTransactions: transactions.length,
    totalTransactionsByState: transactions.length,
    totalAmountToPayExpired: 0,
    totalAmountToPayUpComing: 0,
    ...summary,
  },
  limit: 10,
  skip: 0,
});

const owing = { totalInterests: 5000, totalAmountToPay: 307500 };

const pages: Record<CREDIT_PAYMENT_STATUS, PropagaTransactionsResponse> = {
  NO_ORDERS_PLACED: page([]),
  NO_OVERDUE_OR_UPCOMING_PAYMENTS: page(
    [
      purchase('PAID', 1, ['2/9', '16/9', '16/9']),
      purchase('PAID', 2, ['1/9', '15/9', '15/9'], {
        totalAmount: 102500,
        interests: 5000,
        totalAmountWithInterests: 105000,
      }),
      purchase('PAID', 3, ['1/9', '15/9', '15/9'], {
        totalAmount: 105000,
        interests: 7500,
        totalAmountWithInterests: 107500,
      }),
    ],
    { totalAmountPaid: 315000 },
  ),
  UPCOMING_PAYMENTS: page(
    [
      purchase('TO_PAY', 1, ['2/10', '2/12', '16/10']),
      purchase('TO_PAY', 2, ['1/10', '26/11', '15/10']),
      purchase('TO_PAY', 3, ['1/10', '26/11', '15/10']),
    ],
    {
      ...owing,
      creditLimitAvailable: 300000,
      creditUsed: 800000,
      totalAmountToPayUpComing: 307500,
      nextOrderToPay: on('26/11'),
    },
  ),
  WITH_OVERDUE_PAYMENTS: page(
    [
      purchase('EXPIRED', 1, ['2/9', '2/10', '16/9']),
      purchase('EXPIRED', 1, ['1/9', '1/10', '15/9'], { id: sampleId(16, 2) }),
      purchase('TO_PAY', 1, ['2/10', '2/12', '16/10'], { id: sampleId(16, 3) }),
      purchase('TO_PAY', 1, ['2/10', '2/12', '16/10'], { id: sampleId(16, 4) }),
    ],
    {
      ...owing,
      creditLimitAvailable: 199500,
      creditUsed: 699500,
      totalTransactions: 2,
      totalAmountToPayExpired: 205000,
      totalAmountToPayUpComing: 204500,
      nextOrderToPay: on('15/10'),
      latePaymentInterest: 15000,
    },
  ),
};

export const createGetPropagaTransactionsByNetsuiteIdMockResponse = (paymentStatus: CREDIT_PAYMENT_STATUS) =>
  pages[paymentStatus];
