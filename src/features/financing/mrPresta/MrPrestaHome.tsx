import { requirementsGround } from '@/assets/financing/pictures';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { Advice, FinancesHomeDump, Offer } from '../shared/FinancesHomeDump';

export function MrPrestaHome() {
  const { mrPrestaHome: texts, home } = useTranslation().t.finances;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  return (
    <FinancesHomeDump
      backTwoImg={requirementsGround}
      handleButton={currentFlow.pushToApplicantForm}
      requirements={[texts.requirementsOne, texts.requirementsTwo, texts.requirementsThree, texts.requirementsFour]}
      AdviceCredit={<Advice>{home.requirementsAdvice}</Advice>}
    >
      <Offer amount={texts.amount} term={texts.creditDescription} />
    </FinancesHomeDump>
  );
}
