import { useEffect, useEffectEvent } from 'react';
import type { PragaEvents } from '@/domain/sales/cardReader';
import { getCardReader } from '@/platform/cardReader/getCardReader';

/** Hears one event of the card reader for as long as the caller lives. */
export function useReaderEvent<Name extends keyof PragaEvents>(
  name: Name,
  handler: (payload: PragaEvents[Name]) => void,
) {
  const hear = useEffectEvent(handler);
  useEffect(() => getCardReader()?.on(name, (payload) => hear(payload)), [name]);
}
