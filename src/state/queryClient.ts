import { QueryClient, replaceEqualDeep } from '@tanstack/react-query';
import { isNetworkError } from '@/domain/errors';

/** Equal answers keep their identity, so that what shows them is not drawn again. Dates count by their moment. */
function keepEqual(before: unknown, after: unknown): unknown {
  // A list that grows by a page keeps its former pages: they are not walked again.
  if (before === after || before === undefined) return after;
  if (before instanceof Date && after instanceof Date) return before.getTime() === after.getTime() ? before : after;
  if (Array.isArray(before) && Array.isArray(after)) {
    return replaceEqualDeep(
      before,
      after.map((item, index) => keepEqual(before[index], item)),
    );
  }
  if (isRecord(before) && isRecord(after)) {
    return replaceEqualDeep(
      before,
      Object.fromEntries(Object.entries(after).map(([key, value]) => [key, keepEqual(before[key], value)])),
    );
  }
  return after;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: {
        // A paused request would go out later, when nobody expects it.
        networkMode: 'always',
        refetchOnWindowFocus: false,
        retry: (failures, error) => failures < 1 && isNetworkError(error),
        retryDelay: 1000,
        structuralSharing: keepEqual,
      },
      mutations: { networkMode: 'always' },
    },
  });
