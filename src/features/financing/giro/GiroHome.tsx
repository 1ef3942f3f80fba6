import { requirementsGround } from '@/assets/financing/pictures';
import { FileType } from '@/domain/financing/vocabulary';
import { formatPrice } from '@/domain/money';
import { FinancesGiroFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useFetchTermsAndPolitics } from '@/state/remoteConfiguration';
import { useTranslation } from '@/texts/TranslationProvider';
import { Advice, FinancesHomeDump, Offer } from '../shared/FinancesHomeDump';

export function GiroHome() {
  const texts = useTranslation().t.finances.Giro.Home;
  const { giroCreditData } = useParams(Route.HOME);
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_GIRO);
  const { data: terms, isLoading } = useFetchTermsAndPolitics(FileType.TERMS_OF_SERVICE_GIRO);
  return (
    <FinancesHomeDump
      backTwoImg={requirementsGround}
      isLoading={isLoading}
      handleButton={currentFlow.pushToFinancesValidatePhone}
      requirements={texts.requirements}
      AdviceCredit={<Advice>{texts.requirementsAdvice}</Advice>}
      TermsAndConditionsUrl={terms?.url}
    >
      <Offer amount={formatPrice(giroCreditData?.creditLimitProvider ?? 0)} term={texts.requirementsSubTitle} />
    </FinancesHomeDump>
  );
}
