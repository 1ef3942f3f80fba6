import type { UseMutationResult, UseQueryOptions, UseQueryResult } from '@tanstack/react-query';

export type ReadOptions<T> = Partial<Omit<UseQueryOptions<T>, 'queryFn'>>;

/**
 * A read's state, with its data under a name of its own. A screen draws again only for what it reads. Until there are
 * data the name gives what stands in for them.
 */
export function named<N extends string, T, Before = undefined>(name: N, read: UseQueryResult<T>, before?: Before) {
  return Object.create(read, { [name]: { get: () => read.data ?? before } }) as UseQueryResult<T> & {
    readonly [K in N]: T | Before;
  };
}

/** A write's state, with its start-and-wait form under a name of its own. */
export const run = <N extends string, T, V>(name: N, write: UseMutationResult<T, Error, V>) =>
  ({ ...write, isLoading: write.isPending, [name]: write.mutateAsync }) as typeof write & { isLoading: boolean } & {
    readonly [K in N]: typeof write.mutateAsync;
  };

/** A read's state, with the fields of its data beside it; until there is an answer they are those of `none`. */
export const withFields = <T extends object, R extends { data: T | undefined }>(read: R, none: T) =>
  Object.create(
    read,
    Object.fromEntries(
      (Object.keys(none) as (keyof T)[]).map((field) => [field, { get: () => (read.data ?? none)[field] }]),
    ),
  ) as R & Readonly<T>;
