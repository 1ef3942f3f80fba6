import { createContext, useContext, useEffect, useEffectEvent, useMemo, useState, type ReactNode } from 'react';
import { useAuth } from '@/ports/accessors';
import { provided } from './provided';

interface Children {
  children: ReactNode;
}

/** Runs when a session has ended: what belongs to one shop must not reach the next. */
export function useSessionEnd(forget: () => void) {
  const { auth } = useAuth();
  const doForget = useEffectEvent(forget);
  useEffect(() => auth.onSessionChange((isSignedIn) => !isSignedIn && doForget()), [auth]);
}

/**
 * A value that screens of different stacks share while a session lasts. The setter has a context of its own, so a
 * screen that only writes is not drawn again.
 */
export function createHolder<T>(initial: T, names: { accessor: string; context: string }) {
  const Value = createContext<{ value: T } | undefined>(undefined);
  const Updater = createContext<((value: T) => void) | undefined>(undefined);

  function Provider({ children }: Children) {
    const [value, setValue] = useState(initial);
    const held = useMemo(() => ({ value }), [value]);
    const set = useMemo(() => (next: T) => setValue(() => next), []);
    const { auth } = useAuth();
    // Also when a session begins: an answer for the former shop may have come after its sign-out.
    useEffect(() => auth.onSessionChange(() => set(initial)), [auth, set]);
    return (
      <Updater value={set}>
        <Value value={held}>{children}</Value>
      </Updater>
    );
  }

  const within = <V,>(held: V | undefined) =>
    provided(held, `${names.accessor} must be used within a ${names.context}`);

  return {
    Provider,
    useValue: () => within(useContext(Value)).value,
    useSet: () => within(useContext(Updater)),
  };
}
