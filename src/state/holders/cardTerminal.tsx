import type { ReactNode } from 'react';
import type { PragaStatus, TPVStatus } from '@/domain/sales/cardTerminal';
import { leaveReader } from '../terminal/readerUse';
import { useReaderEvent } from '../terminal/useReaderEvent';
import { createHolder, useSessionEnd } from './createHolder';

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

export const TPVStatusProvider = ({ children }: { children: ReactNode }) => (
  <tpv.Provider>
    <OncePaired />
    {children}
  </tpv.Provider>
);

export const usePragaContext = () => ({ pragaStatus: praga.useValue(), setPragaStatus: praga.useSet() });
export const useTPVStatusContext = () => ({ tpvStatus: tpv.useValue(), setTPVStatus: tpv.useSet() });

/** A reader that has gone can connect again by itself. */
export const withoutReader = (status: TPVStatus): TPVStatus => ({
  ...status,
  connected: false,
  allowReconnection: true,
  hardwareInfo: null,
});

function OncePaired() {
  const { tpvStatus } = useTPVStatusContext();
  return tpvStatus ? <ConnectionWatch status={tpvStatus} /> : null;
}

/** Not the charge tab's task: every receipt closes that tab, and a reader that then fell asleep would stay "connected". */
function ConnectionWatch({ status }: { status: TPVStatus }) {
  const { setTPVStatus } = useTPVStatusContext();
  useReaderEvent('onDeviceConnected', ({ connected }) => {
    // A reader that connects counts once it is joined to the merchant.
    if (!connected) setTPVStatus(withoutReader(status));
  });
  useSessionEnd(leaveReader);
  return null;
}
