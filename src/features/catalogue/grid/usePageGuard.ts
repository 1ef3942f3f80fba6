import { useRef } from 'react';

/** One for all grids. */
let isOpen = false;

/** A fling brings one further page at most, however often the list of so many products tells of its end. */
export function usePageGuard(count: number, askForPage: () => void) {
  // A list tells of its end once. Where a slow drag took it there, the next fling must not wait for a second time.
  const passedEnd = useRef<number>(undefined);

  function onListEndReached() {
    passedEnd.current = isOpen ? undefined : count;
    if (!isOpen) return;
    isOpen = false;
    askForPage();
  }

  function onFling() {
    isOpen = true;
    if (passedEnd.current === count) onListEndReached();
  }

  return { onListEndReached, onFling };
}
