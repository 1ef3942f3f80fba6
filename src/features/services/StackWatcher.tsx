import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { useIsFocused } from '@/ports/accessors';
import { useTapBottonBar } from '@/state/holders/tabBottonBar';
import { holdsMoney } from './firstRoute';

export interface WatchedStack {
  /** The route on which the stack was built. */
  start: string;
  /** The one that the account's state asks for by now; absent after a failed read. */
  dueStart?: string;
  onHoldingMoney: (isHolding: boolean) => void;
}

interface StackWatcherProps extends WatchedStack {
  routes: readonly { name: string }[];
  onStartOver: (route: string) => void;
  children: ReactNode;
}

/** Tells the tab bar what is on top, and starts over when the account's state has changed and no money is at stake. */
export function StackWatcher({ routes, start, dueStart, onHoldingMoney, onStartOver, children }: StackWatcherProps) {
  const { setCurrentScreen } = useTapBottonBar();
  const isFocused = useIsFocused();
  const top = routes[routes.length - 1]!.name;
  // The tab and the root route share one record: the one in front writes it.
  useEffect(() => {
    if (isFocused) setCurrentScreen(top);
  }, [isFocused, top, setCurrentScreen]);

  const isHolding = holdsMoney(routes);
  const builtOn = useRef(start);
  const follow = useEffectEvent(() => {
    onHoldingMoney(isHolding);
    if (isHolding || !isFocused || !dueStart || dueStart === builtOn.current) return;
    builtOn.current = dueStart;
    onStartOver(dueStart);
  });
  useEffect(() => follow(), [dueStart, isHolding, isFocused]);

  return children;
}
