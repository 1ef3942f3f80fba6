import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useIsFocused } from '@/ports/accessors';
import { useTapBottonBar } from '@/state/holders/tabBottonBar';
import { nextStart, type Standing } from './firstRoute';

export interface WatchedStack extends Pick<Standing, 'dueStart'> {
  start: Route;
  /** Without a route the account's state is read anew. */
  onStart: (route?: Route) => void;
  /** A payment or a deposit has been opened. */
  onMoney: () => void;
}

interface StackWatcherProps extends WatchedStack {
  routes: readonly { name: string }[];
  children: ReactNode;
}

/** Tells what is on top, and when the services start over. */
export function StackWatcher({ routes, start, dueStart, onStart, onMoney, children }: StackWatcherProps) {
  const { setCurrentScreen } = useTapBottonBar();
  const isFocused = useIsFocused();
  const top = routes[routes.length - 1]!.name;
  // The tab and the root route share one record: the one in front writes it.
  useEffect(() => {
    if (isFocused) setCurrentScreen(top);
  }, [isFocused, top, setCurrentScreen]);

  const wasFocused = useRef(isFocused);
  const follow = useEffectEvent(() => {
    if (top === Route.SERVICE_AND_CHARGES_CHARGE || top === Route.SERVICE_AND_CHARGES_BANK_DEPOSIT) onMoney();
    const next = nextStart(start, { isFocused, wasFocused: wasFocused.current, top, dueStart });
    wasFocused.current = isFocused;
    if (next !== start) onStart(next);
  });
  useEffect(() => follow(), [isFocused, top, dueStart]);

  return children;
}
