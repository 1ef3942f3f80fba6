import { createContext, useCallback, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';
import { useAuth } from '@/ports/accessors';

interface Children {
  children: ReactNode;
}

/** Runs when a session has ended: what belongs to one shop must not reach the next. */
export function useSessionEnd(forget: () => void) {
  const { auth } = useAuth();
  useEffect(() => auth.onSessionChange((isSignedIn) => !isSignedIn && forget()), [auth, forget]);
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
    useSessionEnd(useCallback(() => set(initial), [set]));
    return (
      <Updater value={set}>
        <Value value={held}>{children}</Value>
      </Updater>
    );
  }

  const within = <V,>(held: V | undefined): V => {
    if (held === undefined) throw new Error(`${names.accessor} must be used within a ${names.context}`);
    return held;
  };

  return {
    Provider,
    useValue: () => within(useContext(Value)).value,
    useSet: () => within(useContext(Updater)),
  };
}
