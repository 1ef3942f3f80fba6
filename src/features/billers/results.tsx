import { check3DPng, notificationErrorImage } from '@/assets/illustrations/illustrations';
import { ActionPair } from '@/components/buttons/ActionPair';
import { Button } from '@/components/buttons/Button';
import { StatusScreen } from '@/components/screens/StatusScreen';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { PaymentResultFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

export function SuccessfulSell() {
  const { t } = useTranslation();
  const { billerName, amountWithCommission, transactionId } = useParams(Route.SUCCESSFUL_SELL);
  const { rootFlow } = useNavigation(RootFlowName.PAYMENT_RESULT);
  useSetScreenAnalytics(Route.SUCCESSFUL_SELL);
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);
  return (
    <StatusScreen
      picture={check3DPng}
      size={160}
      title={t.successfulSell.title}
      text={t.successfulSell.paymentHasBeenMade(billerName, amountWithCommission)}
    >
      <Button.Primary title={t.common.continue} onPress={() => rootFlow.resetToSendReceipt({ transactionId })} />
    </StatusScreen>
  );
}

export function PaymentResultFailedSell() {
  const { t } = useTranslation();
  const { billerName } = useParams(Route.FAILED_SELL);
  const { rootFlow } = useNavigation(RootFlowName.PAYMENT_RESULT);
  useSetScreenAnalytics(Route.FAILED_SELL);
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);
  return (
    <StatusScreen
      picture={notificationErrorImage}
      size={160}
      title={t.failedSell.title}
      text={t.failedSell.thePaymentCouldntBePerformed(billerName)}
    >
      <ActionPair title={t.common.retry} onPress={rootFlow.resetToHome} onCancel={rootFlow.resetToHome} />
    </StatusScreen>
  );
}
