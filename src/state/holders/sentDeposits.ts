import { createHolder } from './createHolder';

/** One deposit, however often it is sent. */
export interface SentDeposit {
  /** How many such deposits the service listed before the oldest unanswered one; unknown when it couldn't be read. */
  listedBefore?: number;
  /** The confirmations whose outcome nobody has seen. */
  unanswered: Set<object>;
  /** How many the person has been told of as registered. */
  told: number;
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
      const sent = deposits[key] ?? { unanswered: new Set(), told: 0 };
      set({ ...deposits, [key]: sent });
      return sent;
    },
  };
}
