import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useAuthLogout } from '@/state/session';

/** Signs out and asks for a phone number. Whoever could not be signed out stays. */
export function useStartAgain() {
  const { rootFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { logout } = useAuthLogout();
  return {
    handleStartAgain: () =>
      void logout().then(
        () => rootFlow.resetToOnboarding({ skipWalkthrough: true }),
        (error: unknown) => console.error('The session could not be ended', error),
      ),
  };
}
