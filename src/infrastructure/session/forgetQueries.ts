import { notifyManager, type QueryClient } from '@tanstack/react-query';

/**
 * Nothing that was read for one shop stays for the next, and reads under way are given up. What is still on screen goes
 * blank; it is read again when a session begins. A read may be marked as one that belongs to no shop.
 */
export function forgetQueries(queryClient: QueryClient) {
  const cache = queryClient.getQueryCache();
  notifyManager.batch(() => {
    for (const query of cache.getAll()) {
      if (query.meta?.belongsToNoShop) continue;
      if (query.getObserversCount() === 0) cache.remove(query);
      else query.reset();
    }
  });
  queryClient.getMutationCache().clear();
}
