import type { Cents } from '@/domain/money';
import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';
import { useSessionEnd } from './createHolder';
import { provided } from './provided';

interface Amounts {
  /** Whole cents, as typed on the charge pad. */
  amounts: Cents[];
  totalAmount: Cents;
  addAmount(amount: Cents): void;
  removeAmount(index: number): void;
  removeAllAmounts(): void;
  /** Of the amount being typed; the list stays. */
  setTotal(total: Cents): void;
}

const AmountsContext = createContext<Amounts | undefined>(undefined);

const withTotal = (amounts: Cents[]) => ({ amounts, totalAmount: amounts.reduce((sum, amount) => sum + amount, 0) });

export function AmountsProvider({ children }: { children: ReactNode }) {
  const [held, setHeld] = useState(() => withTotal([]));
  useSessionEnd(useCallback(() => setHeld(withTotal([])), []));
  const value = useMemo(
    () => ({
      ...held,
      addAmount: (amount: Cents) => setHeld(({ amounts }) => withTotal([...amounts, amount])),
      removeAmount: (index: number) => setHeld(({ amounts }) => withTotal(amounts.filter((_, at) => at !== index))),
      removeAllAmounts: () => setHeld(withTotal([])),
      setTotal: (totalAmount: Cents) => setHeld(({ amounts }) => ({ amounts, totalAmount })),
    }),
    [held],
  );
  return <AmountsContext value={value}>{children}</AmountsContext>;
}

export const useAmountsContext = () =>
  provided(useContext(AmountsContext), 'useAmountsContext must be used within a AmountsContext');
