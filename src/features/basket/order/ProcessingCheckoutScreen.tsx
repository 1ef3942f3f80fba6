import { StyleSheet, View } from 'react-native';
import { InfoScreenLayout } from '@/components/screens/InfoScreenLayout';
import { useBackLeadsTo } from '@/components/screens/useBackLeadsTo';
import { useStatusBarContext } from '@/components/statusBar/StatusBarProvider';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { BasketCheckoutFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/** How an order ended. */
export function ProcessingCheckoutScreen({ state }: { state: 'AWAIT_CONFIRMATION' | 'ERROR' }) {
  const texts = useTranslation().t.basketCheckout.results;
  const { paymentMethodSelected } = useParams(Route.SUCCESSFUL_CHECKOUT);
  const { mayExist, isCouponRefused } = useParams(Route.FAILED_CHECKOUT);
  const { currentFlow, rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { setColor } = useStatusBarContext();

  const refusal = isCouponRefused ? texts.couponRefused : texts.serviceNotAvailable;
  const { type, title, subtitle, button, step } = {
    AWAIT_CONFIRMATION: {
      type: 'pending' as const,
      title: texts.inConfirmation,
      subtitle: texts.inventoryInValidation,
      button: texts.finalize,
      step: () => currentFlow.backToRestock({ paymentMethodSelected }),
    },
    ERROR: {
      type: 'error' as const,
      title: texts.upsSomethingWentWrong,
      subtitle: mayExist ? texts.orderMayExist : refusal,
      button: texts.returnToBasket,
      step: rootFlow.popToTopBasketCheckout,
    },
  }[state];
  // Below an order that may exist lies the button that would place it again.
  const onPress = useBackLeadsTo(() => {
    setColor(COLORS.PRIMARY[500]);
    step();
  }, Boolean(mayExist));

  return (
    <InfoScreenLayout type={type} buttonProps={{ title: button, onPress }}>
      {/* These texts break their own lines, and need the card's whole width. */}
      <View style={styles.texts}>
        <TypographyLegacy.H2 role="heading" color={FontColor.PRIMARY800} alignment={FontAlignment.CENTER}>
          {title}
        </TypographyLegacy.H2>
        <TypographyLegacy.Caption color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
          {subtitle}
        </TypographyLegacy.Caption>
      </View>
    </InfoScreenLayout>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, justifyContent: 'center', gap: gridUnits(2), paddingVertical: gridUnits(2) },
});
