/*
 * Tells the customer that the payment was made and leads on to the receipt. The sale's id is not
 * shown: it only travels to the receipt screen, as the transaction id.
 */
import type { Pesos } from '@/domain/money';
import { check3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { IllustratedPage } from '@/components/terminal/IllustratedPage';
import { PaymentResultFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

interface SuccessfullSellProps {
  /** Pesos. */
  amount: Pesos;
  /** The id under which the sale was saved. */
  folio: string;
  /**
   * Empty when the sale names no biller, and passed to the text as it is.
   */
  billerName: string;
}

/**
 * The amount it is given by the charge view includes the commission. It asks for dark status bar
 * content, where the charge view around it asks for light.
 */
export function SuccessfullSell({ amount, folio, billerName }: SuccessfullSellProps) {
  const { t } = useTranslation();
  const { rootFlow } = useNavigation(RootFlowName.PAYMENT_TPV);
  useSetScreenAnalytics(PaymentResultFlowScreen.SUCCESSFUL_SELL);
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);
  return (
    <IllustratedPage
      picture={check3DPng}
      title={t.successfulSell.title}
      text={t.successfulSell.paymentHasBeenMade(billerName, amount)}
    >
      <Button.Primary
        title={t.chargeScreen.continue}
        onPress={() => rootFlow.pushToSendReceipt({ transactionId: folio })}
      />
    </IllustratedPage>
  );
}
