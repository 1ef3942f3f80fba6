import { Button } from '@/components/buttons/Button';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useAuthLogin, useReactivateUserAccount } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { Greeting } from './Greeting';

/** For a person whose code was right, but whose account is disabled. */
export function ReactivateAccount() {
  const { t } = useTranslation();
  const { phoneNumber = '' } = useParams(RegistrationFlowScreen.REACTIVATE_ACCOUNT);
  const { rootFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { reactivateUserAccount } = useReactivateUserAccount();
  const { login } = useAuthLogin();
  const { handleGlobalError } = useHandleGlobalError();
  const { hasLeft, leave } = useLeaving();

  async function comeBack() {
    try {
      await reactivateUserAccount(phoneNumber);
      if (hasLeft()) return;
      await login({ phoneNumber });
    } catch (error) {
      if (!hasLeft()) handleGlobalError({ error, screen: RootFlowName.REGISTRATION });
      return;
    }
    leave(rootFlow.resetToHome);
  }

  const { submit, isSubmitting } = useSubmit(comeBack);

  // No session has begun yet, so there is none to end.
  const startAgain = () => leave(() => rootFlow.resetToOnboarding({ skipWalkthrough: false }));

  return (
    <Greeting title={t.reactivateAccount.weLoveToHaveYouBack} text={t.reactivateAccount.doYouWantToContinue}>
      <Button.Primary title={t.common.continue} isLoading={isSubmitting} onPress={() => submit()} />
      <Button.Tertiary title={t.common.startAgain} onPress={startAgain} />
    </Greeting>
  );
}
