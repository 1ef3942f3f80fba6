import type { AccreditationDay } from '@/domain/services/deposits';
import { createHolder } from './createHolder';

/** One deposit, however often it is sent. */
export interface SentDeposit {
  /** How many more were listed than told before the oldest unanswered one; unknown when the list couldn't be read. */
  untoldBefore?: number;
  /** The confirmations whose outcome nobody has seen. */
  unanswered: Set<object>;
  /** All deposits that were told as registered, alike or not: one list that every deposit shares. */
  told: AccreditationDay[];
}

const holder = createHolder<Record<string, SentDeposit | undefined>>(
  {},
  { accessor: 'useSentDeposits', context: 'SentDepositsContext' },
);

/** Keeps what is known of each deposit that was sent: it may be sent again, from the same form or from a new one. */
export const SentDepositsProvider = holder.Provider;

export function useSentDeposits() {
  const deposits = holder.useValue();
  const set = holder.useSet();
  return {
    sentDepositOf(key: string): SentDeposit {
      const told = Object.values(deposits)[0]?.told ?? [];
      const sent = deposits[key] ?? { unanswered: new Set(), told };
      set({ ...deposits, [key]: sent });
      return sent;
    },
  };
}
