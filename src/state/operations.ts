import { useMutation, type UseMutationResult, type UseQueryOptions, type UseQueryResult } from '@tanstack/react-query';

export type ReadOptions<T> = Partial<Omit<UseQueryOptions<T>, 'queryFn'>>;

/** For the home, which does not ask again for what the launch has just read. In milliseconds. */
export const ofLaunch = { staleTime: 60_000 };

/** The options of a read that goes on page by page. */
export interface PagedReadOptions {
  enabled?: boolean;
  retry?: boolean | number;
  /** In milliseconds, as the next one. */
  staleTime?: number;
  gcTime?: number;
}

/** The read itself and further fields. Nothing is copied, since a read notes what is asked of it. */
const beside = (read: object, names: string[], valueOf: (name: string) => unknown): unknown => {
  const isAdded = (key: string | symbol): key is string => names.includes(key as string);
  return new Proxy(read, {
    get: (_, key) => (isAdded(key) ? valueOf(key) : (read as Record<string | symbol, unknown>)[key]),
    ownKeys: () => [...new Set([...Reflect.ownKeys(read), ...names])],
    getOwnPropertyDescriptor: (_, key) =>
      isAdded(key) ? { enumerable: true, configurable: true } : Reflect.getOwnPropertyDescriptor(read, key),
  });
};

/**
 * A read's state, with its data under a name of its own. A screen draws again only for what it reads. Until there are
 * data the name gives what stands in for them.
 */
export function named<N extends string, T, Before = undefined>(name: N, read: UseQueryResult<T>, before?: Before) {
  return beside(read, [name], () => read.data ?? before) as UseQueryResult<T> & {
    readonly [K in N]: T | Before;
  };
}

/** A write's state, with its start-and-wait form under a name of its own. */
export const run = <N extends string, T, V>(name: N, write: UseMutationResult<T, Error, V>) =>
  ({ ...write, isLoading: write.isPending, [name]: write.mutateAsync }) as typeof write & { isLoading: boolean } & {
    readonly [K in N]: typeof write.mutateAsync;
  };

/** Makes writes that run one operation of a port each: `const write = writesOf(() => useAuth().auth)`. */
export const writesOf =
  <P>(usePort: () => P) =>
  <N extends string, T, V = void>(name: N, operation: (port: P, value: V) => Promise<T>, mutationKey?: string[]) =>
  () => {
    const port = usePort();
    return run(name, useMutation({ mutationKey, mutationFn: (value: V) => operation(port, value) }));
  };

/** A read's state, with the fields of its data beside it; until there is an answer they are those of `none`. */
export const withFields = <T extends object, R extends { data: T | undefined }>(read: R, none: T) =>
  beside(read, Object.keys(none), (field) => (read.data ?? none)[field as keyof T]) as R & Readonly<T>;
