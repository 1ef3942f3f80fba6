import { Button } from '@/components/buttons/Button';
import { UnauthorizedError, UnknownError } from '@/domain/errors';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useAuthLogin, useAuthLogout, useReactivateUserAccount } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { Greeting } from './Greeting';

/**
 * A code that was refused since the account is disabled allows no sign-in. The next one does. A 401 that names another
 * reason, such as an account that is still disabled, is told.
 */
const isUnverified = (error: unknown) =>
  error instanceof UnauthorizedError || (error instanceof UnknownError && error.status === 401);

/** For a person whose code was right, but whose account is disabled. */
export function ReactivateAccount() {
  const { t } = useTranslation();
  const { phoneNumber = '' } = useParams(RegistrationFlowScreen.REACTIVATE_ACCOUNT);
  const { rootFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { reactivateUserAccount } = useReactivateUserAccount();
  const { login } = useAuthLogin();
  const { logout } = useAuthLogout();
  const { handleGlobalError } = useHandleGlobalError();
  const { hasLeft, leave } = useLeaving();

  const signIn = () =>
    login({ phoneNumber }).then(
      () => rootFlow.resetToHome,
      (error: unknown) => {
        if (!isUnverified(error)) throw error;
        return () => rootFlow.resetToOnboarding({ skipWalkthrough: true });
      },
    );

  async function comeBack() {
    try {
      await reactivateUserAccount(phoneNumber);
      if (hasLeft()) return;
      leave(await signIn());
    } catch (error) {
      if (!hasLeft()) handleGlobalError({ error, screen: RootFlowName.REGISTRATION });
    }
  }

  const { submit, isSubmitting } = useSubmit(comeBack);

  const startAgain = () =>
    leave(() => {
      // "Continue" may be signing in.
      logout().catch((error: unknown) => console.error('The session could not be ended', error));
      rootFlow.resetToOnboarding({ skipWalkthrough: false });
    });

  return (
    <Greeting title={t.reactivateAccount.weLoveToHaveYouBack} text={t.reactivateAccount.doYouWantToContinue}>
      <Button.Primary title={t.common.continue} isLoading={isSubmitting} onPress={() => submit()} />
      <Button.Tertiary title={t.common.startAgain} onPress={startAgain} />
    </Greeting>
  );
}
