import { InfoScreenLayout } from '@/components/screens/InfoScreenLayout';
import { useStatusBarContext } from '@/components/statusBar/StatusBarProvider';
import { COLORS } from '@/components/tokens/colors';
import { BasketCheckoutFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useLeaving } from '@/state/useLeaving';
import { useTranslation } from '@/texts/TranslationProvider';

/** How an order ended. */
export function ProcessingCheckoutScreen({ state }: { state: 'AWAIT_CONFIRMATION' | 'ERROR' }) {
  const texts = useTranslation().t.basketCheckout.results;
  const { paymentMethodSelected } = useParams(Route.SUCCESSFUL_CHECKOUT);
  const { mayExist } = useParams(Route.FAILED_CHECKOUT);
  const { currentFlow, rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { setColor } = useStatusBarContext();
  const { leave } = useLeaving();
  const leaveBy = (step: () => void) => () => {
    setColor(COLORS.PRIMARY[500]);
    leave(step);
  };

  return state === 'AWAIT_CONFIRMATION' ? (
    <InfoScreenLayout
      type="pending"
      title={texts.inConfirmation}
      description={texts.inventoryInValidation}
      buttonProps={{
        title: texts.finalize,
        onPress: leaveBy(() => currentFlow.backToRestock({ paymentMethodSelected })),
      }}
    />
  ) : (
    <InfoScreenLayout
      type="error"
      title={texts.upsSomethingWentWrong}
      description={mayExist ? texts.orderMayExist : texts.serviceNotAvailable}
      buttonProps={{ title: texts.returnToBasket, onPress: leaveBy(rootFlow.popToTopBasketCheckout) }}
    />
  );
}
