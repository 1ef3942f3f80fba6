import { Button } from '@/components/buttons/Button';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { Greeting } from './Greeting';
import { useStartAgain } from './useStartAgain';

/** For a person who has an account, but no shop yet. */
export function WelcomeBack() {
  const { t } = useTranslation();
  const { resetToZipCodeVerification: handleResume } = useNavigation(RootFlowName.REGISTRATION).currentFlow;
  const { handleStartAgain } = useStartAgain();
  return (
    <Greeting title={t.welcomeBack.weLoveToHaveYouBack} text={t.welcomeBack.doYouWantToContinue}>
      <Button.Primary title={t.common.resume} onPress={handleResume} />
      <Button.Tertiary title={t.common.startAgain} onPress={handleStartAgain} />
    </Greeting>
  );
}
