import { useMemo } from 'react';
import { createHolder } from './createHolder';

const holder = createHolder<string | undefined>(undefined, {
  accessor: 'useNetsuiteIdContext',
  context: 'NetsuiteIdContext',
});

/** Keeps the client number typed during a registration. */
export const NetsuiteIdProvider = holder.Provider;

export function useNetsuiteIdContext() {
  const netsuiteId = holder.useValue();
  const setId = holder.useSet();
  return useMemo(() => ({ netsuiteId, setId, clearId: () => setId(undefined) }), [netsuiteId, setId]);
}
