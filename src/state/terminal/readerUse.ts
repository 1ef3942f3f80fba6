import { getCardReader } from '@/platform/cardReader/getCardReader';

/** Charges and reversals under way. */
let uses = 0;
let isLeft = false;

function disconnectUnused() {
  if (!isLeft || uses > 0) return;
  isLeft = false;
  getCardReader()?.module.disconnectDevice().catch(console.log);
}

/** Nobody's sign-out disconnects the reader until the returned function is called. */
export function keepReader() {
  uses += 1;
  return () => {
    uses -= 1;
    disconnectUnused();
  };
}

/** Whoever pairs the reader keeps it, whatever the shop before has left under way. */
export function takeReader() {
  isLeft = false;
}

/** Disconnects the reader as soon as nothing needs it. Connected, it may not show itself to the next shop's search. */
export function leaveReader() {
  isLeft = true;
  disconnectUnused();
}
