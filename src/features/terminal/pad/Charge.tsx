import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ModalChargeConfirmation } from '@/components/terminal/ModalChargeConfirmation';
import { PairingModals } from '@/components/terminal/pairing/PairingModals';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Cents } from '@/domain/money';
import type { ChargeLimitsProps } from '@/domain/sales/chargeLimits';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useAmountsContext } from '@/state/holders/amounts';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOnce } from '@/state/hooks/useOnce';
import { PragaBluetoothReducerActionType } from '@/state/terminal/pairingState';
import { usePairing } from '@/state/terminal/usePairing';
import { useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { ReadinessModals } from '../readiness/ReadinessModals';
import { useReadiness } from '../readiness/useReadiness';
import {
  chargeQuantityDisplayNumber,
  displayCents,
  INIT_VALUE,
  MINIMUM_AMOUNT,
  typedDigits,
  withDigit,
  withoutLastDigit,
} from './amountDigits';
import { NumberPad } from './NumberPad';
import { productSale } from './productSale';
import { ReaderRow } from './ReaderRow';

interface ChargeProps extends Omit<ChargeLimitsProps, 'setChargeLimitsViolation'> {
  terminalConnected: boolean;
}

const isEnough = (total: Cents) => total / 100 >= MINIMUM_AMOUNT;

/** The pad of a registered card merchant. */
export function Charge({
  terminalConnected,
  chargeLimitsViolation,
  setIsChargeLimitsViolationNotificationVisible,
}: ChargeProps) {
  const { t } = useTranslation();
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const held = useAmountsContext();
  const { totalAmount, newest, addAmount, removeAllAmounts, setTotal } = held;
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { leave } = useLeaving();
  const readiness = useReadiness();
  const pairing = usePairing({ isChargePad: true });
  const [typed, setTyped, newestTyped] = useFreshState(INIT_VALUE);
  // What has been asked to be charged changes no more, not even by a touch that comes with "Cobrar".
  const [isConfirming, setConfirming, isAskedFor] = useFreshState(false);
  const digits = typedDigits(typed, held);
  const newestDigits = () => typedDigits(newestTyped(), newest());
  const { nonDecimal, decimal } = chargeQuantityDisplayNumber();
  useOnce(removeAllAmounts);

  function type(change: (digits: string) => string) {
    if (isAskedFor()) return;
    const next = change(newestDigits());
    setTyped(next);
    // Once there is a list, what is typed counts only when "+" adds it.
    if (newest().amounts.length === 0) setTotal(Number(next));
  }

  function addQuantity() {
    if (isAskedFor()) return;
    if (newestDigits() !== INIT_VALUE) addAmount(Number(newestDigits()));
    setTyped(INIT_VALUE);
  }

  function resetTotal() {
    if (isAskedFor()) return;
    removeAllAmounts();
    setTyped(INIT_VALUE);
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
        <NumberPad
          onUpdate={(digit) => type((before) => withDigit(before, digit))}
          onClear={() => type(withoutLastDigit)}
          onAdd={addQuantity}
          onReset={resetTotal}
        />
        <Button.Primary
          title={t.chargeScreen.chargeAmount(displayCents(totalAmount))}
          disabled={!terminalConnected || !isEnough(totalAmount)}
          onPress={() => setConfirming(isEnough(newest().totalAmount))}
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
