import { PragaBluetoothReducerActionType as Action } from '@/state/terminal/pairingState';
import type { Pairing } from '@/state/terminal/usePairing';
import { ModalConnectingTerminal } from './ModalConnectingTerminal';
import { ModalDevicesAvailables } from './ModalDevicesAvailables';
import { ModalPairingTPV } from './ModalPairingTPV';
import { ModalRequestActivateBluetooth } from './ModalRequestActivateBluetooth';

interface PairingModalsProps {
  pairing: Pairing;
  /** Runs before the outcome's "Terminar" or "Reintentar" does its work. */
  onRightAction?: () => void;
}

/** The four dialogs of a pairing. */
export function PairingModals({ pairing, onRightAction }: PairingModalsProps) {
  const { pragaBluetoothState: state, pragaBluetoothDispatch: dispatch } = pairing;
  return (
    <>
      <ModalConnectingTerminal
        visible={state.showPosTerminalPreparationModal}
        onClose={() => dispatch({ type: Action.HIDE_POS_TERMINAL_PREPARATION_MODAL })}
        onContinue={pairing.onContinueModalConnecting}
      />
      <ModalRequestActivateBluetooth
        visible={state.showPermissionsModal}
        onClose={() => dispatch({ type: Action.HIDE_PERMISSIONS_MODAL })}
        onContinue={pairing.onContinueModalRequestBluetooth}
      />
      <ModalDevicesAvailables
        visible={state.showDiscoveredPosTerminalDevicesModals}
        devices={state.devicesDiscovered}
        checkedDevice={state.deviceToConnect}
        onPressItem={pairing.selectDevice}
        leftAction={() => dispatch({ type: Action.RESET_DEVICES })}
        rightAction={pairing.handleConnectDevice}
        onRetryTPVConnectionPress={pairing.initiateDeviceScan}
        isRetryTPVLoading={pairing.isRetryTPVLoading}
      />
      <ModalPairingTPV
        visible={state.showPairingInProcessModal}
        tpvDetails={state.posTerminalConnectionStatus}
        leftAction={() => dispatch({ type: Action.HIDE_PAIRING_PROCESS_MODAL })}
        rightAction={() => {
          onRightAction?.();
          pairing.handleRightActionPairing();
        }}
      />
    </>
  );
}
