import { codeOf, DomainErrorCode } from '@/domain/errors';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { isSuccesful, isTransactionRejectedByArcus, TransactionStatus } from '@/domain/sales/vocabulary';
import type { CashSale } from '@/state/holders/unresolvedCashSales';

/** Without a status nobody knows how the sale stands. */
export interface CashOutcome {
  status?: TransactionStatus;
  error?: unknown;
}

/** Both go by the sale's one id. */
interface CashRequests {
  send: () => Promise<unknown>;
  read: () => Promise<{ status: string }>;
}

/** Nothing when the service has no such sale. */
const lookUp = (read: CashRequests['read']): Promise<CashOutcome | undefined> =>
  read().then(
    (sale) => {
      if (isSuccesful(sale?.status)) return { status: TransactionStatus.SUCCEEDED };
      return isTransactionRejectedByArcus(sale?.status) ? { status: TransactionStatus.FAILED } : {};
    },
    (error) => (codeOf(error) === DomainErrorCode.TRANSACTION_ORDER_NOT_FOUND ? undefined : {}),
  );

/** A press on the button of a cash sale: the first sends it, later ones ask for it first. Counts in `copies`. */
export async function settleCashSale(copies: CashSale['copies'], { send, read }: CashRequests): Promise<CashOutcome> {
  const known = copies.sent > 0 && (await lookUp(read));
  if (known) return known;

  copies.sent += 1;
  copies.underWay += 1;
  const failure = await send().then(
    () => undefined,
    (error: unknown) => ({ error }),
  );
  copies.underWay -= 1;
  if (!failure) return { status: TransactionStatus.SUCCEEDED };
  if (mayHaveBeenDone(failure.error) || codeOf(failure.error) === DomainErrorCode.DUPLICATED_TRANSACTION_ID) return {};

  const refused = { status: TransactionStatus.FAILED, ...failure };
  if (copies.sent === 1) return refused;
  // One copy may have been refused because the other has taken the balance.
  const isOtherUnderWay = copies.underWay > 0;
  return (await lookUp(read)) ?? (isOtherUnderWay ? {} : refused);
}
