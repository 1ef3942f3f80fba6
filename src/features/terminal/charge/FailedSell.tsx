import { declinedPicture } from '@/assets/terminal/pictures';
import { Button } from '@/components/buttons/Button';
import { Loader } from '@/components/loading/Loader';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { IllustratedPage } from '@/components/terminal/IllustratedPage';
import { useFetchTransactionErrorDescription } from '@/state/terminal/operations';
import { useTranslation } from '@/texts/TranslationProvider';

interface FailedSellProps {
  billerName: string;
  errorCode: string;
  isAmex?: boolean;
  onPressRetry: () => void;
  onPressCancel: () => void;
}

export function FailedSell({ billerName, errorCode, isAmex = false, onPressRetry, onPressCancel }: FailedSellProps) {
  const { t } = useTranslation();
  const { description, isLoading } = useFetchTransactionErrorDescription({ isAmex, responseCode: errorCode });
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);

  if (isLoading) return <Loader />;
  const words = description?.canBeDisplayed
    ? { title: t.failedSell.chargeNotMade, text: description.userText }
    : {
        title: t.failedSell.title,
        text: `${t.failedSell.thePaymentCouldntBePerformed(billerName)}\n${t.common.errorCode}${errorCode}`,
      };
  return (
    <IllustratedPage picture={declinedPicture} {...words}>
      <Button.Primary title={t.common.retry} onPress={onPressRetry} />
      <Button.Tertiary title={t.common.cancel} onPress={onPressCancel} />
    </IllustratedPage>
  );
}
