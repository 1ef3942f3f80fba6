import { useMemo } from 'react';
import { createHolder } from './createHolder';

const holder = createHolder(false, {
  accessor: 'useIsBillingRequestedContext',
  context: 'IsBillingRequestedContext',
});

/** Keeps whether the next order asks for an invoice. */
export const IsBillingRequestedProvider = holder.Provider;

export function useIsBillingRequestedContext() {
  const isBillingRequested = holder.useValue();
  const set = holder.useSet();
  return useMemo(
    () => ({ isBillingRequested, request: () => set(true), clearRequest: () => set(false) }),
    [isBillingRequested, set],
  );
}
