const listeners = new Set<() => boolean>();
let isHeld = false;

/** A browser has no back key: the page around the phone has a button for it. */
export function onBackKey(hear: () => boolean) {
  listeners.add(hear);
  return () => void listeners.delete(hear);
}

export function holdBackKey() {
  isHeld = true;
  return () => void (isHeld = false);
}

/** Whether the press was swallowed. As on Android, an open dialog alone hears it. */
export function pressBackKey() {
  if (!document.querySelector('[aria-modal]')) return isHeld || [...listeners].reverse().some((hear) => hear());
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}
