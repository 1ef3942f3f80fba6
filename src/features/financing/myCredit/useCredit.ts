import { useEffect, useEffectEvent, useState } from 'react';
import { useIsFocused } from '@/ports/accessors';
import { useGetUserInformation } from '@/state/session';
import { useGetPropagaTransactionsByNetsuiteId } from './operations';
import type { TransactionsByState } from './paymentStatus';

/** More than any shop has bought. */
const PAGE_SIZE = 100_000;
const WHEN_ASKED = { enabled: false };

/** The shop's credit, read anew each time the screen gains the focus. Without a summary once loaded, it has failed. */
export function useCredit() {
  const { userInformation, isPending: isLoadingUser } = useGetUserInformation();
  const netsuiteId = userInformation?.shopNetsuiteId ?? '';
  const expired = useGetPropagaTransactionsByNetsuiteId(netsuiteId, PAGE_SIZE, 'EXPIRED', WHEN_ASKED);
  const toPay = useGetPropagaTransactionsByNetsuiteId(netsuiteId, PAGE_SIZE, 'TO_PAY', WHEN_ASKED);
  const pending = useGetPropagaTransactionsByNetsuiteId(netsuiteId, PAGE_SIZE, 'PENDING', WHEN_ASKED);
  const paid = useGetPropagaTransactionsByNetsuiteId(netsuiteId, PAGE_SIZE, 'PAID', WHEN_ASKED);
  const canceled = useGetPropagaTransactionsByNetsuiteId(netsuiteId, PAGE_SIZE, 'CANCELED', WHEN_ASKED);
  const lists = [expired, toPay, pending, paid, canceled];

  // A debt that may have been paid meanwhile is not shown, not even until the requests have started.
  const isFocused = useIsFocused();
  const [visit, setVisit] = useState({ isFocused, isRead: false });
  if (visit.isFocused !== isFocused) setVisit({ isFocused, isRead: visit.isRead && !isFocused });

  const readAll = useEffectEvent(() => Promise.all(lists.map((list) => list.refetch())));
  useEffect(() => {
    if (!isFocused || !netsuiteId) return undefined;
    let isCurrent = true;
    void readAll().then(() => isCurrent && setVisit({ isFocused, isRead: true }));
    return () => {
      isCurrent = false;
    };
  }, [isFocused, netsuiteId]);

  const transactions: TransactionsByState = {
    EXPIRED: expired.transactions ?? [],
    TO_PAY: toPay.transactions ?? [],
    PENDING: pending.transactions ?? [],
    PAID: paid.transactions ?? [],
    CANCELED: canceled.transactions ?? [],
  };
  return {
    isLoading: netsuiteId ? !visit.isRead || lists.some((list) => list.isFetching) : isLoadingUser,
    summary: lists.some((list) => list.isError) ? undefined : expired.summary,
    transactions,
  };
}
