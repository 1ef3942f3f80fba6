import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { happyPathImage } from '@/assets/basket/pictures';
import { Button } from '@/components/buttons/Button';
import { FinancesResponseLayout } from '@/components/financing/FinancesResponseLayout';
import { HeaderFinances } from '@/components/financing/HeaderFinances';
import { ProcessingDump } from '@/components/financing/ProcessingDump';
import { ServiceStatusDump } from '@/components/financing/ServiceStatusDump';
import { Loader } from '@/components/loading/Loader';
import { FinancesLayout } from '@/components/screens/FinancesLayout';
import { useBackLeadsTo } from '@/components/screens/useBackLeadsTo';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { TextField } from '@/components/textFields/TextField';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { BasketCheckoutFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useKeyboard, useNavigation, useParams } from '@/ports/accessors';
import { useFetchBasket } from '@/state/basket';
import { useOnce } from '@/state/hooks/useOnce';
import { useTranslation } from '@/texts/TranslationProvider';
import { useConfirmCode } from './useConfirmCode';

function ServiceLoading() {
  const { almostThere, waitingForYourOrder } = useTranslation().t.basketCheckout.results;
  const { keyboard } = useKeyboard();
  useEffect(() => keyboard.dismiss(), [keyboard]);
  return (
    <FinancesResponseLayout>
      <ServiceStatusDump source={happyPathImage} title={almostThere} subTitle={waitingForYourOrder} />
      <ProcessingDump />
    </FinancesResponseLayout>
  );
}

/** Takes the lender's code for a credit order. */
export function FinalCheckoutDetails() {
  const { t } = useTranslation();
  const { confirmYourShop, receivedPropagaCode } = t.finances.validateCode;
  const { orderId, ordered, paymentMethodSelected } = useParams(Route.FINAL_CHECKOUT_DETAILS);
  const { currentFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { isFetching } = useFetchBasket({ enabled: false });
  const entry = useConfirmCode({ orderId, ordered, paymentMethodSelected });
  const isWaiting = entry.isFinishing || isFetching;
  const isBusy = entry.isConfirming || isWaiting;
  useHoldOnBack(() => isBusy || entry.isUnderWay());
  // Not while the way back is held.
  useOnce(entry.leadToShortLines, entry.isShortOfStock && !isBusy);
  useBackLeadsTo(() => currentFlow.pushToFailedCheckout({ mayExist: true }), entry.mayHaveCounted && !isBusy);

  return (
    <>
      {isWaiting && <ServiceLoading />}
      {/* Hidden, not taken away: the field keeps its digits and its countdown. */}
      <View style={isWaiting ? styles.hidden : styles.page}>
        <HeaderFinances type="PROPAGA" canBack={!entry.isConfirming} onPressAction={currentFlow.goToPreviousScreen} />
        <FinancesLayout>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER}>
              {confirmYourShop}
            </TypographyLegacy.H2>
            <TypographyLegacy.Caption color={FontColor.SURFACE600} alignment={FontAlignment.CENTER}>
              {receivedPropagaCode}
            </TypographyLegacy.Caption>
            <TextField.AccessCode
              value={entry.code}
              onChangeText={entry.onChangeCode}
              disabled={entry.isConfirming}
              errorMsg={entry.errorMessage}
              setErrorMsg={entry.setErrorMessage}
              validationType="WhatsApp"
              onResendCode={entry.resendCode}
            />
            {entry.isConfirming ? (
              <Loader style={styles.spinner} />
            ) : (
              entry.retry && <Button.Primary title={t.common.retry} onPress={entry.retry} />
            )}
          </ScrollView>
        </FinancesLayout>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
  content: { gap: gridUnits(2), padding: gridUnits(3) },
  spinner: { alignItems: 'center' },
});
