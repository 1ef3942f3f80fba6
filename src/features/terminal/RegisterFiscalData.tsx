import { FiscalDataContent } from '@/components/terminal/FiscalDataContent';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { RegistrationFrame } from './RegistrationFrame';

export function RegisterFiscalData() {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  return (
    <RegistrationFrame title={t.registerBusiness.fiscalData} onLeave={() => currentFlow.backToRestock()}>
      {() => <FiscalDataContent onSuccessRegister={currentFlow.pushToSuccessRegisterFiscalData} />}
    </RegistrationFrame>
  );
}
