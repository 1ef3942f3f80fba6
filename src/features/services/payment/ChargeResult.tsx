import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { FinancesResponseLayout } from '@/components/financing/FinancesResponseLayout';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { Pesos } from '@/domain/money';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useOnce } from '@/state/hooks/useOnce';
import { useSendAppsFlyerEventEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { PsRtaAnalyticsScreen, useScreenView } from '../analytics';
import { Ticket } from '../shared/Ticket';
import { useDarkStatusBar } from '../shared/useDarkStatusBar';
import { useBackToHome, useServicesFlow } from '../shared/useServicesFlow';
import { INITIAL_BOTTOMSHEET_CONFIGURATION, SaveFrequentContactModal } from '../topUp/SaveFrequentContactModal';
import { isPrepaid } from './rules';

export function ServiceAndChargesChargeResult() {
  const texts = useTranslation().t.serviceAndChargesChargeResult;
  const sale = useParams(Route.SERVICE_AND_CHARGES_CHARGE_RESULT);
  const { successTransaction: success, transactionState: state, transactionId, phoneSubcategoryType, name, pin } = sale;
  const { totalToPay = 0, commission = 0 } = sale;
  const flow = useServicesFlow();
  const backToHome = useBackToHome();
  const { height } = useWindowDimensions();
  const [shownAt] = useState(() => new Date());
  useHoldOnBack(true);
  useDarkStatusBar();
  useScreenView(PsRtaAnalyticsScreen.DETAILED_HISTORICAL_TXN);

  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  useOnce(() => {
    const values = { af_amount: totalToPay, af_billerName: name };
    if (!phoneSubcategoryType) void sendAppsFlyerEvent(AppsFlyerEventType.PS_RT_PAYMENT_SERVICE_SUCCESS, values);
    else
      void sendAppsFlyerEvent(AppsFlyerEventType.PS_RT_CHARGES_SUCCESS, {
        ...values,
        af_category: phoneSubcategoryType,
      });
  }, success);

  const isTopUp = isPrepaid(sale);
  const paid = (pesos: Pesos) => (success ? pesos : 0);
  const notification = { state, isPhone: Boolean(phoneSubcategoryType), gains: sale.gains };

  // The only ways on: a ticket can fill a small phone, and would hide that they are there.
  const buttons = (
    <View style={styles.buttons}>
      <Button.Primary
        title={texts.shareButton}
        disabled={!transactionId}
        onPress={() => flow.pushToServiceAndChargesShareProofOfPayment({ transactionId, notification })}
      />
      <Button.Tertiary
        transparent
        color={COLORS.WHITE}
        title={texts.omitButton}
        onPress={() => backToHome({ refetch: transactionId, notification })}
      />
    </View>
  );

  return (
    // No picture stands on the card's edge, so the ticket takes its room.
    <FinancesResponseLayout
      scrollContent
      footer={buttons}
      style={[styles.card, { marginTop: gridUnits(9) - height * 0.24 }]}
    >
      <Ticket
        {...{ name, success, pin }}
        image={sale.image}
        total={totalToPay}
        failure={state === 'DUPLICATED' ? texts.duplicatedTransactionLegend : sale.message || texts.errorLegend}
        reference={sale.reference}
        isPhone={isTopUp}
        amount={sale.amountToPay}
        commission={isTopUp && !pin ? undefined : paid(commission)}
        paid={paid(totalToPay)}
        authorization={success ? sale.authorizationId || texts.notAvailable : undefined}
        concept={sale.variantName || texts.notAvailable}
        paymentMethod={texts.cash}
        date={shownAt}
        legend={sale.variantLegend || texts.notAvailable}
      />
      {success && isTopUp && (
        <SaveFrequentContactModal bottomSheetConfigurationObject={INITIAL_BOTTOMSHEET_CONFIGURATION} />
      )}
    </FinancesResponseLayout>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.TRANSPARENT },
  buttons: { gap: gridUnits(0.5), paddingHorizontal: gridUnits(2), paddingVertical: gridUnits(1) },
});
