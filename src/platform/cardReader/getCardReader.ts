import { localBackendUrl } from '@/config/localBackend';
import { nativeReader } from './nativeReader';
import type { CardReader } from './PragaModule';
import { createStandIn } from './standIn';

let standIn: { backend: string; reader: CardReader } | undefined;

/** The kit, or its stand-in against the local back end. Any other build has no reader and charges no card. */
export function getCardReader(): CardReader | undefined {
  const native = nativeReader();
  const backend = localBackendUrl();
  if (native || !backend) return native;
  if (standIn?.backend !== backend) standIn = { backend, reader: createStandIn(`${backend}/card-reader`) };
  return standIn.reader;
}
