import type { PragaStatus, TPVStatus } from '@/domain/sales/cardTerminal';
import { createHolder } from './createHolder';

/* The next shop must not charge under the former one's merchant, nor with its reader. */

const praga = createHolder<PragaStatus | undefined>(undefined, {
  accessor: 'usePragaContext',
  context: 'TPVStatusContext',
});
const tpv = createHolder<TPVStatus | undefined>(undefined, {
  accessor: 'useTPVStatusContext',
  context: 'TPVStatusContext',
});

export const PragaStatusProvider = praga.Provider;
export const TPVStatusProvider = tpv.Provider;

export const usePragaContext = () => ({ pragaStatus: praga.useValue(), setPragaStatus: praga.useSet() });
export const useTPVStatusContext = () => ({ tpvStatus: tpv.useValue(), setTPVStatus: tpv.useSet() });
