import { useReducer } from 'react';
import { TPVPairingStatus } from '@/domain/sales/cardReader';
import type { POSTerminalDeviceDetail } from '@/domain/sales/cardTerminal';
import { EventType } from '@/domain/tracking/analytics';
import { useTPVStatusContext } from '../holders/cardTerminal';
import { useSendAnalyticsEvent } from '../tracking';
import { NOT_PAIRING, pairingReducer, PragaBluetoothReducerActionType as Action } from './pairingState';
import { useReaderConnection } from './useReaderConnection';
import { useReaderSearch } from './useReaderSearch';

/** The pairing of a card reader, for `PairingModals` to draw. Only the charge pad reports its failures and successes. */
export function usePairing({ isChargePad }: { isChargePad: boolean }) {
  const [state, dispatch] = useReducer(pairingReducer, NOT_PAIRING);
  const { tpvStatus, setTPVStatus } = useTPVStatusContext();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const search = useReaderSearch(dispatch, isChargePad);
  const { handleConnectDevice } = useReaderConnection(state, dispatch, isChargePad);

  function selectDevice(device: POSTerminalDeviceDetail) {
    if (tpvStatus) setTPVStatus({ ...tpvStatus, detail: device });
    dispatch({ type: Action.SET_DEVICE_TO_CONNECT, payload: device });
  }

  function handleRightActionPairing() {
    if (state.posTerminalConnectionStatus.status !== TPVPairingStatus.SUCCESS) return handleConnectDevice();
    dispatch({ type: Action.HIDE_PAIRING_PROCESS_MODAL });
    if (isChargePad) void sendAnalyticsEvent(EventType.TPV_PAIRING_SUCCESS);
  }

  return {
    ...search,
    pragaBluetoothState: state,
    pragaBluetoothDispatch: dispatch,
    selectDevice,
    handleConnectDevice,
    handleRightActionPairing,
    tpvStatus,
    setTPVStatus,
  };
}

export type Pairing = ReturnType<typeof usePairing>;
