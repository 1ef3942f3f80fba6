/*
 * Asks how the shop's place will be given, by map or by typing, once the location permission is
 * settled. The dialog lies over the two choices from the first render and closes when the
 * permission proves to be held. Refusing it leads to the screen that says the permission is
 * required, so the permission is asked for before either choice, the typed one included.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { compassPicture } from '@/assets/business/pictures';
import { Button } from '@/components/buttons/Button';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { getPixelsWidth } from '@/components/tokens/pixels';
import { FONT_SIZE_TO_PIXELS_MAP, Typography } from '@/components/typography/Typography';
import { MY_BUSINESS_INFORMATION_EDIT_SCREENS } from '@/navigation/routes';
import { openAppSettings } from '@/platform/permissions';
import { useLocationManager, useNavigation } from '@/ports/accessors';
import type { PermissionResult } from '@/ports/device';
import { useAppState } from '@/state/hooks/useAppState';
import { StackV2 } from '../shop/StackV2';
import { CardV2, ModalV2 } from './frames';
import { CardStep, useAddressTexts } from './steps';

/** In a button's usual size the longer titles break. */
const ON_ONE_LINE = { size: FONT_SIZE_TO_PIXELS_MAP.SM };

/**
 * Sorts a permission answer into three cases: held runs goOn, refused passes its reason to
 * onRefused if there is one, and a failed question is only logged. In the last case neither
 * callback runs, so the dialog stays as it was.
 */
const whenHeld = (answer: Promise<PermissionResult>, goOn: () => void, onRefused?: (answer: string) => void) =>
  void answer.then(
    (result) => (result.success ? goOn() : onRefused?.(result.error)),
    (failure: unknown) => console.error('The location permission is not known:', String(failure)),
  );

/** Open until the permission is held. */
function PermissionDialog({ onRefuse }: { onRefuse: () => void }) {
  const { title, subtitle, buttons } = useAddressTexts().selectInputSource.modal;
  const { locationManager } = useLocationManager();
  // Starts open and is closed by the first check, so where the permission is already held the
  // dialog may show for a moment.
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  // Asked again on the way back from the phone's settings.
  const appState = useAppState();
  // Uses setIsOpen directly, as `close` is a new function on each render and would have to be a
  // dependency, asking again every time. No refusal handler is given: this check is silent and
  // leaves the dialog open.
  useEffect(() => whenHeld(locationManager.getPermissions(), () => setIsOpen(false)), [locationManager, appState]);

  // 'blocked' means that asking again brings up no prompt, so the phone's settings are opened
  // instead. The dialog stays open meanwhile, and the effect above closes it if the permission has
  // been granted on return. After any other refusal it also stays, and the person can try again or
  // decline.
  const allow = () =>
    whenHeld(locationManager.requestPermissions(), close, (answer) => answer === 'blocked' && openAppSettings());
  // Closed first, since this screen remains in the stack beneath the next one and its modal would
  // otherwise stay up over it.
  const refuse = () => {
    close();
    onRefuse();
  };
  return (
    <ModalV2 visible={isOpen} label={title}>
      <CardV2 cardStyle={styles.dialog}>
        <StackV2 gap={16}>
          <Typography.H3 role="heading">{title}</Typography.H3>
          <Typography.Caption>{subtitle}</Typography.Caption>
          <Button.Primary
            small
            title={buttons.allowPermissions}
            typographyProps={ON_ONE_LINE}
            onPress={allow}
            style={styles.right}
          />
          <Button.Tertiary
            small
            title={buttons.notNow}
            typographyProps={ON_ONE_LINE}
            onPress={refuse}
            style={styles.right}
          />
        </StackV2>
      </CardV2>
    </ModalV2>
  );
}

/**
 * The dialog goes in as the card's footer merely to be mounted with the screen; being a modal, it
 * takes no place in the layout.
 */
export function SelectInputSource() {
  const { title, subtitle, buttons } = useAddressTexts().selectInputSource;
  const { currentFlow } = useNavigation(MY_BUSINESS_INFORMATION_EDIT_SCREENS.ADDRESS);
  return (
    <CardStep
      picture={compassPicture}
      title={title}
      subtitle={subtitle}
      footer={<PermissionDialog onRefuse={currentFlow.pushToPermissionsRequired} />}
    >
      <StackV2 gap={12}>
        <Button.Primary
          icon="map-pin"
          iconSize={getPixelsWidth(16)}
          title={buttons.realLocation}
          typographyProps={ON_ONE_LINE}
          onPress={() => currentFlow.pushToInputSource({ locationInput: 'map' })}
          style={Elevations.level1}
        />
        <Button.Tertiary
          title={buttons.manualInput}
          typographyProps={ON_ONE_LINE}
          onPress={() => currentFlow.pushToInputSource({ locationInput: 'manual' })}
          style={styles.outlined}
        />
      </StackV2>
    </CardStep>
  );
}

const styles = StyleSheet.create({
  dialog: { padding: getPixelsWidth(24) },
  right: { alignSelf: 'flex-end' },
  outlined: { borderWidth: 1, borderColor: COLORS.PRIMARY[500] },
});
