import { createContext, useContext } from 'react';
import type { DependencyContainer } from './DependencyContainer';

export const DependencyContainerContext = createContext<DependencyContainer | undefined>(undefined);

export function useContainer(accessor: string): DependencyContainer {
  const container = useContext(DependencyContainerContext);
  if (!container) throw new Error(`${accessor} must be used within an DependencyContainerContext`);
  return container;
}

/** The accessor of a port: a record with the port under the port's own name, or another. */
export const port =
  <K extends keyof DependencyContainer, Field extends string = K>(
    accessor: string,
    key: K,
    field: Field = key as string as Field,
  ) =>
  () =>
    ({ [field]: useContainer(accessor)[key] }) as { readonly [F in Field]: DependencyContainer[K] };
