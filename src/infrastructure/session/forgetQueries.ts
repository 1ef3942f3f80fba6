import { notifyManager, type Query, type QueryClient } from '@tanstack/react-query';

/**
 * Nothing that was read for one shop stays for the next. What is still on screen goes blank; it is read again when a
 * session begins. Reads under way are given up, or keep running without their former data to tell how they fail.
 */
export function forgetQueries(queryClient: QueryClient, { letFinish = false } = {}) {
  const cache = queryClient.getQueryCache();
  notifyManager.batch(() => {
    for (const query of cache.getAll()) {
      if (query.getObserversCount() === 0) cache.remove(query);
      else if (letFinish && query.state.fetchStatus !== 'idle') forgetOnceFinished(query);
      else query.reset();
    }
  });
  queryClient.getMutationCache().clear();
}

function forgetOnceFinished(query: Query) {
  query.setState({ data: undefined, status: 'pending' });
  query.promise?.then(
    () => query.reset(),
    () => undefined,
  );
}
