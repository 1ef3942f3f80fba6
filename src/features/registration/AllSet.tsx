/*
 * Closes the registration with a picture, a short text and one button that leads to the home
 * screen.
 */
import { shopPNG } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { StatusScreen } from '@/components/screens/StatusScreen';

/** The shop is registered. */
export function AllSet() {
  const { title, youAreReady, okStart } = useTranslation().t.allSet;
  // Takes the root flow and not the current one, because home lies outside the registration flow
  // that this screen belongs to.
  const { rootFlow } = useNavigation(RootFlowName.REGISTRATION);
  useSetScreenAnalytics(RegistrationFlowScreen.ALL_SET);
  return (
    <StatusScreen picture={shopPNG} size={184} title={title} text={youAreReady}>
      <Button.Primary title={okStart} onPress={rootFlow.resetToHome} />
    </StatusScreen>
  );
}
