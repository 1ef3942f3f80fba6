/*
 * Ends the address change when the location permission is refused: back is held, and the one
 * button returns to the menu tab.
 */
import { alertPicture } from '@/assets/business/pictures';
import { Button } from '@/components/buttons/Button';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { Elevations } from '@/components/tokens/elevations';
import { HOME_TAB_SCREEN, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { CardStep, useAddressTexts } from './steps';

export function PermissionsRequired() {
  const { title, subtitle, buttons } = useAddressTexts().permissionsRequired;
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  // Held without condition, unlike in Processing, because nothing on this screen ever finishes and
  // lets the person go.
  useHoldOnBack(true);
  return (
    <CardStep picture={alertPicture} title={title} subtitle={subtitle}>
      <Button.Primary
        title={buttons.understood}
        onPress={() => currentFlow.backToRestock({ tab: HOME_TAB_SCREEN.MENU })}
        style={Elevations.level1}
      />
    </CardStep>
  );
}
