import { createContext, useContext, useMemo, type ReactNode } from 'react';
import type { Cents } from '@/domain/money';
import { useFreshState } from '../hooks/useFreshState';
import { useSessionEnd } from './createHolder';
import { provided } from './provided';

export interface HeldAmounts {
  /** Whole cents, as typed on the charge pad. */
  amounts: Cents[];
  totalAmount: Cents;
}

interface Amounts extends HeldAmounts {
  /** Not yet drawn, perhaps: what a press starts from. */
  newest(): HeldAmounts;
  addAmount(amount: Cents): void;
  removeAmount(index: number): void;
  removeAllAmounts(): void;
  /** Of the amount being typed; the list stays. */
  setTotal(total: Cents): void;
}

const AmountsContext = createContext<Amounts | undefined>(undefined);

const withTotal = (amounts: Cents[]): HeldAmounts => ({
  amounts,
  totalAmount: amounts.reduce((sum, amount) => sum + amount, 0),
});

export function AmountsProvider({ children }: { children: ReactNode }) {
  const [held, setHeld, newest] = useFreshState(() => withTotal([]));
  useSessionEnd(() => setHeld(withTotal([])));
  const value = useMemo(
    () => ({
      ...held,
      newest,
      addAmount: (amount: Cents) => setHeld(({ amounts }) => withTotal([...amounts, amount])),
      removeAmount: (index: number) => setHeld(({ amounts }) => withTotal(amounts.filter((_, at) => at !== index))),
      removeAllAmounts: () => setHeld(withTotal([])),
      setTotal: (totalAmount: Cents) => setHeld(({ amounts }) => ({ amounts, totalAmount })),
    }),
    [held, setHeld, newest],
  );
  return <AmountsContext value={value}>{children}</AmountsContext>;
}

export const useAmountsContext = () =>
  provided(useContext(AmountsContext), 'useAmountsContext must be used within a AmountsContext');
