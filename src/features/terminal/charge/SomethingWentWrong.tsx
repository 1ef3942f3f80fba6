import { brokenLink3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { IllustratedPage } from '@/components/terminal/IllustratedPage';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

interface SomethingWentWrongProps {
  errorCode: string;
  /** What is known of the customer's money, where "try again later" would be bad advice. */
  card?: 'unknown' | 'charged';
  /** It stands in the charge tab, which is part of the home already. */
  isInTab?: boolean;
  /** The filled form of that sale may lie within the home, ready to charge again. */
  isBillerSale?: boolean;
}

export function SomethingWentWrong({ errorCode, card, isInTab, isBillerSale }: SomethingWentWrongProps) {
  const { t } = useTranslation();
  const { rootFlow } = useNavigation(RootFlowName.PAYMENT_TPV);
  const texts = t.chargeScreen;
  const sentence = card
    ? `${{ unknown: texts.chargeUnknown, charged: texts.alreadyCharged }[card]}\n`
    : texts.serviceNotAvailable;
  const finish = isInTab || (isBillerSale && card) ? rootFlow.resetToHome : rootFlow.pushToHome;
  return (
    <IllustratedPage
      isInTab={isInTab}
      isUrgent={Boolean(card)}
      picture={brokenLink3DPng}
      title={texts.oopsSomethingWentWrong}
      text={`${sentence}${t.common.errorCode}${errorCode}`}
    >
      <Button.Primary title={texts.finish} onPress={finish} />
    </IllustratedPage>
  );
}
