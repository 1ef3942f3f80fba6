import { Button } from '@/components/buttons/Button';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { RegistrationOutcome } from './RegistrationOutcome';

export function SuccessRegisterBusiness() {
  const texts = useTranslation().t.registerBusiness;
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  return (
    <RegistrationOutcome title={texts.profileUpdated}>
      <Button.Tertiary title={texts.addFiscalData} onPress={currentFlow.pushToRegisterFiscalData} />
    </RegistrationOutcome>
  );
}
