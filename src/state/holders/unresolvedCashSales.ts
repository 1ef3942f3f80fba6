import { createHolder } from './createHolder';

export interface CashSale {
  transactionId: string;
  /** How often it has been sent, and how many of those requests are still unanswered. */
  copies: { sent: number; underWay: number };
}

const holder = createHolder<Record<string, CashSale | undefined>>(
  {},
  { accessor: 'useUnresolvedCashSale', context: 'UnresolvedCashSalesContext' },
);

/** Keeps the cash sales that were sent and whose result nobody has seen: sold again, each keeps its id. */
export const UnresolvedCashSalesProvider = holder.Provider;

/** `key` tells what was sold, to whom and for how much. */
export function useUnresolvedCashSale(key: string) {
  const { [key]: unresolved, ...others } = holder.useValue();
  const set = holder.useSet();
  return { unresolved, remember: (sale: CashSale) => set({ ...others, [key]: sale }), forget: () => set(others) };
}
