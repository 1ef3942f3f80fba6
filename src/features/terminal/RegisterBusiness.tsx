import { UpdateInformationContent } from '@/components/terminal/UpdateInformationContent';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { RegistrationFrame } from './RegistrationFrame';

export function RegisterBusiness() {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  return (
    <RegistrationFrame title={t.registerBusiness.bankData} onLeave={currentFlow.goToPreviousScreen}>
      {(askToLeave) => (
        <UpdateInformationContent
          onSuccessRegisterBusiness={currentFlow.pushToSuccessRegisterBusiness}
          openAskToBackModal={askToLeave}
        />
      )}
    </RegistrationFrame>
  );
}
