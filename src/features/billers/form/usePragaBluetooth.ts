import { useState } from 'react';
import { billerBusinessId } from '@/config/pragaConfiguration';
import { mapPragaStatusErrorCode } from '@/domain/sales/cardReader';
import { getCardReader } from '@/platform/cardReader/getCardReader';
import { usePragaContext } from '@/state/holders/cardTerminal';
import { startKitOnce } from '@/state/terminal/kit';
import { PragaBluetoothReducerActionType as Action } from '@/state/terminal/pairingState';
import { useMerchantCheck } from '@/state/terminal/useMerchantCheck';
import { usePairing } from '@/state/terminal/usePairing';

/** The card reader for a biller sale, which may begin before the charge tab has ever been opened. */
export function usePragaBluetooth() {
  const pairing = usePairing({ isChargePad: false });
  const { pragaBluetoothDispatch: dispatch } = pairing;
  const { pragaStatus } = usePragaContext();
  const { checkMerchant } = useMerchantCheck();
  const [couldNotBegin, setCouldNotBegin] = useState(false);

  /** The code of what stands in the way of any pairing. */
  async function obstacle() {
    if (!getCardReader()) return mapPragaStatusErrorCode.SDK_ERROR;
    const { businessID } = pragaStatus?.businessID ? pragaStatus : await checkMerchant();
    if (!businessID || !billerBusinessId()) return mapPragaStatusErrorCode.HAS_NOT_BUSINESS_ID;
    return (await startKitOnce(businessID)) ? undefined : mapPragaStatusErrorCode.SDK_ERROR;
  }

  /**
   * True when the sale may be handed to the reader. Else the pairing has opened, or its error. Rejects when the
   * merchant check got no answer.
   */
  async function prepareReader() {
    const code = await obstacle();
    setCouldNotBegin(Boolean(code));
    if (code) {
      dispatch({ type: Action.CONNECT_DEVICE });
      dispatch({ type: Action.PAIRING_ERROR, payload: code });
      return false;
    }
    if (pairing.tpvStatus?.connected) return true;
    dispatch({ type: Action.SHOW_POS_TERMINAL_PREPARATION_MODAL });
    return false;
  }

  return {
    ...pairing,
    prepareReader,
    // There is no reader to connect again: the host's next `prepareReader` is the retry.
    handleRightActionPairing: couldNotBegin
      ? () => dispatch({ type: Action.HIDE_PAIRING_PROCESS_MODAL })
      : pairing.handleRightActionPairing,
  };
}
