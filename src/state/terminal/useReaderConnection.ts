import { useEffect, useRef, type Dispatch } from 'react';
import { PRAGA_TESTING_BUSINESS_ID } from '@/config/constants';
import { getPragaConfiguration } from '@/config/pragaConfiguration';
import { releaseChannel, releaseChannelIsStaging } from '@/config/releaseChannel';
import { isOneOf } from '@/domain/names';
import { CountryTPV } from '@/domain/sales/cardMerchant';
import { mapPragaStatusErrorCode, PragaStatusError } from '@/domain/sales/cardReader';
import type { POSTerminalHardwareInfo } from '@/domain/sales/cardTerminal';
import { RootFlowName } from '@/navigation/routes';
import { getCardReader } from '@/platform/cardReader/getCardReader';
import { useClock, useIsFocused } from '@/ports/accessors';
import { useHandleGlobalError } from '../errorBus';
import { usePragaContext, useTPVStatusContext } from '../holders/cardTerminal';
import { useOnFocus } from '../hooks/useOnFocus';
import { useSilence } from '../hooks/useSilence';
import { useUserId } from '../session';
import { useRegisterTPVBusiness } from './operations';
import { PragaBluetoothReducerActionType as Action, type PairingAction, type PairingState } from './pairingState';
import { takeReader } from './readerUse';
import { useReaderEvent } from './useReaderEvent';

/** Milliseconds. */
const LONGEST_CONNECTING = 30_000;
const LONGEST_DISCONNECTING = 5000;

/**
 * The second half of a pairing: it connects the chosen reader and joins it to the merchant. The charge pad, while it is
 * in front and no reader counts as connected, also joins one that connects by itself.
 */
export function useReaderConnection(state: PairingState, dispatch: Dispatch<PairingAction>, isChargePad: boolean) {
  const { pragaStatus } = usePragaContext();
  const { tpvStatus, setTPVStatus } = useTPVStatusContext();
  const { registerTPV } = useRegisterTPVBusiness();
  const { userId = '' } = useUserId();
  const { handleGlobalError } = useHandleGlobalError();
  const { clock } = useClock();
  const isPadInFront = useIsFocused() && isChargePad;
  /** Held while this host connects or joins a reader. */
  const underWay = useRef<{ isConnecting: boolean; isAssociating: boolean }>(undefined);
  const disconnection = useRef<Promise<unknown>>(undefined);
  // A request that is lost later must not disconnect the reader from whoever has joined it meanwhile.
  useEffect(() => () => void (underWay.current = undefined), [tpvStatus?.connected]);

  function showError(detail?: string) {
    underWay.current = undefined;
    dispatch({ type: Action.PAIRING_ERROR, payload: detail });
  }

  function applySuccessPairing(hardwareInfo: POSTerminalHardwareInfo) {
    underWay.current = undefined;
    takeReader();
    dispatch({ type: Action.PAIRING_SUCCESSFUL });
    setTPVStatus({
      connected: true,
      allowReconnection: tpvStatus?.allowReconnection ?? true,
      hardwareInfo,
      detail: state.deviceToConnect ?? null,
    });
  }

  function applyErrorPairing(detail: string | undefined, allowReconnection = false) {
    disconnection.current = Promise.race([
      getCardReader()?.module.disconnectDevice().catch(console.log),
      clock.sleep(LONGEST_DISCONNECTING),
    ]);
    showError(detail);
    setTPVStatus({ connected: false, allowReconnection, hardwareInfo: null, detail: null });
  }

  /** `reason` is a failure kind or the service's own code. */
  function refuse(reason: string, message: string, allowReconnection = false) {
    if (!isChargePad) return applyErrorPairing(reason);
    handleGlobalError({ error: new Error(message), screen: RootFlowName.CHARGE });
    return applyErrorPairing(
      isOneOf(PragaStatusError, reason) ? mapPragaStatusErrorCode[reason] : undefined,
      allowReconnection,
    );
  }

  function handleConnectDevice() {
    dispatch({ type: Action.CONNECT_DEVICE });
    if (underWay.current) return;
    if (state.deviceToConnect) void connect(state.deviceToConnect.address);
    else showError(mapPragaStatusErrorCode.NO_CONNECTED);
  }

  async function connect(address: string) {
    const pairing = { isConnecting: false, isAssociating: false };
    underWay.current = pairing;
    // Until then the reader tells of its former connection.
    await disconnection.current;
    pairing.isConnecting = true;
    await getCardReader()
      ?.module.connectToDevice(address)
      .catch((failure: unknown) => {
        console.log(failure);
        if (underWay.current === pairing) showError(mapPragaStatusErrorCode.NO_CONNECTED);
      });
  }

  const askForData = () => void getCardReader()?.module.getDeviceInfo().catch(console.log);

  function associate(told: POSTerminalHardwareInfo) {
    // A reader that can't be joined is disconnected, perhaps while the next card is being charged.
    if (isPadInFront && !tpvStatus?.connected) underWay.current ??= { isConnecting: true, isAssociating: false };
    const pairing = underWay.current;
    if (!pairing?.isConnecting || pairing.isAssociating) return;
    pairing.isAssociating = true;
    const held = pragaStatus?.businessID;
    if (!held || (!isChargePad && held === PRAGA_TESTING_BUSINESS_ID)) {
      return refuse(PragaStatusError.HAS_NOT_BUSINESS_ID, 'PragaStatusError.HAS_NOT_BUSINESS_ID', true);
    }
    // Testers share a few readers, and the service gives a serial number to one shop only.
    const isShared = isChargePad && releaseChannelIsStaging(releaseChannel());
    const hardwareInfo = isShared ? { ...told, serialNumber: `${told.serialNumber}_${userId.slice(-4)}` } : told;

    registerTPV({
      businessId: getPragaConfiguration(held).businessID,
      serialNumber: hardwareInfo.serialNumber,
      model: hardwareInfo.modelDevice,
      createdTime: Date.now(),
      country: CountryTPV.MX,
    }).then(
      () => {
        if (underWay.current === pairing) applySuccessPairing(hardwareInfo);
      },
      (failure: unknown) => {
        if (underWay.current !== pairing) return;
        const { error, code } = Object(failure) as { error?: unknown; code: string };
        if (error) refuse(code, `RegisterTPVBusinessResponse: ${code}`);
        else refuse(PragaStatusError.SERVICE_ERROR, 'PragaStatusError.SERVICE_ERROR');
      },
    );
  }

  useReaderEvent('onDeviceConnected', ({ connected }) => {
    if (connected && (isPadInFront || underWay.current)) askForData();
    if (!connected && underWay.current?.isConnecting) {
      showError(isChargePad ? mapPragaStatusErrorCode.NO_CONNECTED : undefined);
    }
  });
  useReaderEvent('onReturnDeviceInfo', associate);
  // It may have connected again while the pad was not in front.
  useOnFocus(() => isChargePad && tpvStatus?.connected === false && askForData());
  useSilence(
    state.showPairingInProcessModal && state.posTerminalConnectionStatus.status === 'CONNECTING',
    () => applyErrorPairing(mapPragaStatusErrorCode.NO_CONNECTED),
    LONGEST_CONNECTING,
  );

  return { handleConnectDevice };
}
