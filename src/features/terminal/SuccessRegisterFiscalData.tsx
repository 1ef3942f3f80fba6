import { useTranslation } from '@/texts/TranslationProvider';
import { RegistrationOutcome } from './RegistrationOutcome';

export function SuccessRegisterFiscalData() {
  const { t } = useTranslation();
  return <RegistrationOutcome title={t.registerBusiness.dataUpdated} />;
}
