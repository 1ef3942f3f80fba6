import { getCardReader } from '@/platform/cardReader/getCardReader';
import type { Clock } from '@/ports/device';

/** Milliseconds. */
const ANSWER_WAIT = 5000;

/** Asks the reader for its data. One that is there, or connects meanwhile, tells something; one that has gone may not. */
export async function isReaderGone(clock: Clock): Promise<boolean> {
  const reader = getCardReader();
  if (!reader) return true;
  let isSilent = true;
  const hear = () => {
    isSilent = false;
  };
  const endings = [
    reader.on('onReturnDeviceInfo', hear),
    reader.on('onDeviceConnected', hear),
    reader.on('onReturnStatusTransaction', hear),
  ];
  reader.module.getDeviceInfo().catch(console.log);
  await clock.sleep(ANSWER_WAIT);
  for (const end of endings) end();
  return isSilent;
}
