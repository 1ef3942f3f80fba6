/*
 * Keeps a log of action names outside React and shows it in a panel that redraws when an entry is
 * added.
 */
import { useSyncExternalStore } from 'react';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';

let entries: string[] = [];
const listeners = new Set<() => void>();

/** A callback whose every call is listed in the actions panel. */
export const action = (name: string) => () => {
  // A new array, not a push: `useSyncExternalStore` compares snapshots by identity and would miss
  // a change made in place.
  entries = [...entries, name];
  listeners.forEach((tell) => tell());
};

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function ActionsPanel() {
  const names = useSyncExternalStore(subscribe, () => entries);
  if (names.length === 0) return <TypographyLegacy.Caption>No action so far.</TypographyLegacy.Caption>;
  return names.map((name, index) => <TypographyLegacy.Caption key={index}>{name}</TypographyLegacy.Caption>);
}
