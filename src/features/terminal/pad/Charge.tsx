import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ModalChargeConfirmation } from '@/components/terminal/ModalChargeConfirmation';
import { PairingModals } from '@/components/terminal/pairing/PairingModals';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { ChargeLimitsProps } from '@/domain/sales/chargeLimits';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useAmountsContext } from '@/state/holders/amounts';
import { PragaBluetoothReducerActionType } from '@/state/terminal/pairingState';
import { usePairing } from '@/state/terminal/usePairing';
import { useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';
import { useLeaving } from '@/state/useLeaving';
import { useOnce } from '@/state/useOnce';
import { useTranslation } from '@/texts/TranslationProvider';
import { ReadinessModals } from '../readiness/ReadinessModals';
import { useReadiness } from '../readiness/useReadiness';
import {
  chargeQuantityDisplayNumber,
  displayCents,
  INIT_VALUE,
  MINIMUM_AMOUNT,
  withDigit,
  withoutLastDigit,
} from './amountDigits';
import { NumberPad } from './NumberPad';
import { productSale } from './productSale';
import { ReaderRow } from './ReaderRow';

interface ChargeProps extends Omit<ChargeLimitsProps, 'setChargeLimitsViolation'> {
  terminalConnected: boolean;
}

/** The pad of a registered card merchant. */
export function Charge({
  terminalConnected,
  chargeLimitsViolation,
  setIsChargeLimitsViolationNotificationVisible,
}: ChargeProps) {
  const { t } = useTranslation();
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { amounts, totalAmount, addAmount, removeAllAmounts, setTotal } = useAmountsContext();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { leave } = useLeaving();
  const readiness = useReadiness();
  const pairing = usePairing({ isChargePad: true });
  const [digits, setDigits] = useState(INIT_VALUE);
  const [isConfirming, setConfirming] = useState(false);
  const { nonDecimal, decimal } = chargeQuantityDisplayNumber();
  useOnce(removeAllAmounts);
  // Emptied elsewhere: in the list, or by a charge whose card must not be charged again.
  if (amounts.length === 0 && totalAmount === 0 && digits !== INIT_VALUE) setDigits(INIT_VALUE);

  function type(typed: string) {
    setDigits(typed);
    // Once there is a list, what is typed counts only when "+" adds it.
    if (amounts.length === 0) setTotal(Number(typed));
  }

  const updateQuantity = (digit: string) => type(withDigit(digits, digit));
  const clearQuantity = () => type(withoutLastDigit(digits));

  function addQuantity() {
    if (digits !== INIT_VALUE) addAmount(Number(digits));
    setDigits(INIT_VALUE);
  }

  function resetTotal() {
    removeAllAmounts();
    setDigits(INIT_VALUE);
  }

  function connectTerminal() {
    void readiness.refetchLocation();
    pairing.pragaBluetoothDispatch({ type: PragaBluetoothReducerActionType.SHOW_POS_TERMINAL_PREPARATION_MODAL });
    void sendAnalyticsEvent(EventType.TPV_PAIRING_IN_PROGRESS);
  }

  function openCharge() {
    const sale = productSale(totalAmount);
    void sendBrazeEvent(BrazeEventType.TPV_TXN);
    console.log('Opening transaction flow screen with: ', sale);
    rootFlow.pushToStartTransactionTPV(sale);
  }

  function handleStartTransaction() {
    setConfirming(false);
    if (!chargeLimitsViolation) leave(openCharge);
    setIsChargeLimitsViolationNotificationVisible(true);
  }

  return (
    <SafeAreaScreen>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.page}>
        <ReaderRow onConnect={connectTerminal} />
        <View style={styles.display}>
          <TypographyLegacy.H1Plus aria-live="polite" style={styles.amount}>
            {`$ ${nonDecimal(digits)}.`}
            <TypographyLegacy.H2>{decimal(digits)}</TypographyLegacy.H2>
          </TypographyLegacy.H1Plus>
        </View>
        <NumberPad onUpdate={updateQuantity} onClear={clearQuantity} onAdd={addQuantity} onReset={resetTotal} />
        <Button.Primary
          title={t.chargeScreen.chargeAmount(displayCents(totalAmount))}
          disabled={!terminalConnected || totalAmount / 100 < MINIMUM_AMOUNT}
          onPress={() => setConfirming(true)}
          style={styles.charge}
        />
      </ScrollView>
      <ReadinessModals {...readiness} onCancel={rootFlow.resetToHome} />
      <ModalChargeConfirmation
        visible={isConfirming}
        onClose={() => setConfirming(false)}
        onContinue={handleStartTransaction}
      />
      <PairingModals pairing={pairing} />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: gridUnits(2), paddingBottom: gridUnits(1.5) },
  display: { flexGrow: 1, justifyContent: 'center', paddingBottom: gridUnits(1) },
  amount: { textAlign: 'center' },
  charge: { marginTop: gridUnits(1.5) },
});
