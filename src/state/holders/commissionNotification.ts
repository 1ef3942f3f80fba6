import { useMemo } from 'react';
import type { Pesos } from '@/domain/money';
import { createHolder } from './createHolder';

const holder = createHolder<{ commission?: Pesos }>(
  {},
  { accessor: 'useCommissionNotificationContext', context: 'CommissionNotificationContext' },
);

/** Keeps the commission of the last sale paid in cash. */
export const CommissionNotificationProvider = holder.Provider;

export function useCommissionNotificationContext() {
  const { commission } = holder.useValue();
  const set = holder.useSet();
  return useMemo(
    () => ({
      commission,
      updateCommission: (next: Pesos) => set({ commission: next }),
      clearCommission: () => set({}),
    }),
    [commission, set],
  );
}
