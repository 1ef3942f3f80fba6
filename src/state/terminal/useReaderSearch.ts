import { useState, type Dispatch } from 'react';
import { RootFlowName } from '@/navigation/routes';
import { BLUETOOTH_STATES } from '@/platform/bluetoothAdapter';
import { getCardReader } from '@/platform/cardReader/getCardReader';
import { readerNeeds } from '@/platform/cardReader/readerNeeds';
import { requestBasicPragaPermissions } from '@/platform/cardReader/requestBasicPragaPermissions';
import { getPlatform } from '@/platform/getPlatform';
import { useClock } from '@/ports/accessors';
import { useHandleGlobalError } from '../errorBus';
import { useSubmit } from '../hooks/useSubmit';
import { PragaBluetoothReducerActionType as Action, type PairingAction } from './pairingState';
import { useReaderEvent } from './useReaderEvent';

/** An iPhone needs a moment to know its Bluetooth: it is asked so often, at pauses of so many milliseconds. */
const ASKINGS = 10;
const PAUSE = 300;

/** The first half of a pairing: permissions, Bluetooth, and the readers nearby. */
export function useReaderSearch(dispatch: Dispatch<PairingAction>, isChargePad: boolean) {
  const { clock } = useClock();
  const { handleGlobalError } = useHandleGlobalError();
  const [isRetryTPVLoading, setRetryTPVLoading] = useState(false);

  useReaderEvent('onDeviceDiscovered', ({ devices }) =>
    dispatch({ type: Action.UPDATE_DISCOVERED_DEVICES, payload: devices }),
  );

  async function adapterState() {
    const { bluetooth } = readerNeeds();
    let state = await bluetooth.getState();
    for (let asked = 1; asked < ASKINGS && state === BLUETOOTH_STATES.Unknown && getPlatform().isIOS; asked += 1) {
      await clock.sleep(PAUSE);
      state = await bluetooth.getState();
    }
    return state;
  }

  const isPermitted = () =>
    requestBasicPragaPermissions().catch((error: unknown) => {
      if (!isChargePad) throw error;
      handleGlobalError({ error, screen: RootFlowName.CHARGE });
      return false;
    });

  const scan = () => getCardReader()?.module.scanDevices().catch(console.log);

  function listReaders() {
    dispatch({ type: Action.POWERED_ON_DEVICE });
    void scan();
  }

  async function prepare() {
    setRetryTPVLoading(false);
    const state = await adapterState();
    if (!(await isPermitted())) return dispatch({ type: Action.SHOW_PERMISSIONS_MODAL });
    dispatch({ type: Action.RESET_DEVICES });
    if (state === BLUETOOTH_STATES.PoweredOn) return listReaders();
    if (state !== BLUETOOTH_STATES.PoweredOff) return undefined;
    if (!isChargePad) return dispatch({ type: Action.POWERED_OFF_DEVICE });
    dispatch({ type: Action.SHOW_PERMISSIONS_MODAL });
    return dispatch({ type: Action.HIDE_POS_TERMINAL_PREPARATION_MODAL });
  }

  async function switchOn() {
    dispatch({ type: Action.HIDE_PERMISSIONS_MODAL });
    if (!(await isPermitted())) return;
    const { bluetooth } = readerNeeds();
    if (getPlatform().isIOS) {
      if ((await bluetooth.getState()) === BLUETOOTH_STATES.PoweredOff) await bluetooth.requestToEnable();
      dispatch({ type: Action.SHOW_POS_TERMINAL_PREPARATION_MODAL });
      return;
    }
    await bluetooth.requestToEnable().catch(console.log);
    if ((await bluetooth.getState()) === BLUETOOTH_STATES.PoweredOn) listReaders();
  }

  async function scanAgain() {
    setRetryTPVLoading(true);
    if ((await adapterState().catch(console.log)) === BLUETOOTH_STATES.PoweredOn) await scan();
    setRetryTPVLoading(false);
  }

  return {
    onContinueModalConnecting: useSubmit(() => prepare().catch(console.log)).submit,
    onContinueModalRequestBluetooth: useSubmit(() => switchOn().catch(console.log)).submit,
    initiateDeviceScan: isChargePad ? () => void scanAgain() : undefined,
    isRetryTPVLoading,
  };
}
