/*
 * Lets the user tick a location box and a camera box, and opens the way to the documents once both
 * are ticked. On opening, each box is ticked if the phone has already granted its permission.
 * Later ticks only change the state; an effect that watches both boxes then asks the phone for
 * what is lacking and unticks a box where needed. The button follows the ticks, not the
 * permissions themselves.
 */
import { useEffect, useState } from 'react';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { RootFlowName } from '@/navigation/routes';
import { PERMISSIONS, type Permission } from '@/platform/permissionNames';
import { permissions } from '@/platform/permissions';
import { useLocationManager, useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { Spaced } from '../shared/Spaced';
import { InputCheckbox } from './InputCheckbox';
import { MrPrestaStep } from './MrPrestaStep';

/**
 * Only ever ticks. Another answer, or a check that fails, leaves the box as it is, so a slow
 * answer cannot clear a tick the user has set meanwhile.
 */
const tickIfGranted = (permission: Permission, tick: (isTicked: boolean) => void) =>
  void permissions.check(permission).then(
    (answer) => answer === 'granted' && tick(true),
    () => undefined,
  );

/** A ticked box asks the phone. A refused camera unticks its box; a refused location does not. */
export function MrPrestaPermissions() {
  const texts = useTranslation().t.finances.permissions;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  const { locationManager } = useLocationManager();
  const [cameraEnabled, setCameraEnabled] = useState(false);
  const [locationEnabled, setLocationEnabled] = useState(false);

  useEffect(() => {
    tickIfGranted(PERMISSIONS.CAMERA, setCameraEnabled);
    tickIfGranted(PERMISSIONS.ACCESS_FINE_LOCATION, setLocationEnabled);
  }, []);

  // Runs again whenever a box changes. The cleanup marks the older run as outdated, so it makes no
  // further request and leaves the rest to the newer run. Location is awaited before the camera is
  // asked for, so one run does not put both questions at once.
  useEffect(() => {
    let isCurrent = true;
    async function ask() {
      if (locationEnabled) {
        // A look-up that fails unticks the box and yields undefined, so the next line requests
        // nothing.
        const held = await locationManager.getPermissions().catch(() => setLocationEnabled(false));
        if (held && !held.success && isCurrent) await locationManager.requestPermissions();
      }
      if (cameraEnabled && isCurrent) {
        // A request that fails counts as a refusal.
        const answer = await permissions.request(PERMISSIONS.CAMERA).catch(() => 'denied');
        if (answer !== 'granted') setCameraEnabled(false);
      }
    }
    void ask();
    return () => {
      isCurrent = false;
    };
  }, [cameraEnabled, locationEnabled, locationManager]);

  return (
    <MrPrestaStep
      stepper={{ index: 2, label: texts.stepper }}
      title={texts.title}
      isComplete={cameraEnabled && locationEnabled}
      onContinue={() => currentFlow.pushToDocuments({})}
    >
      <Spaced>
        <TypographyLegacy.Caption color={FontColor.GREY} alignment={FontAlignment.CENTER}>
          {texts.subTitle}
        </TypographyLegacy.Caption>
      </Spaced>
      <Group label={texts.geoLabel} value={locationEnabled} onChange={() => setLocationEnabled(!locationEnabled)} />
      <Group label={texts.cameraLabel} value={cameraEnabled} onChange={() => setCameraEnabled(!cameraEnabled)} />
    </MrPrestaStep>
  );
}

const Group = (box: { label: string; value: boolean; onChange: () => void }) => (
  <Spaced>
    <TypographyLegacy.H4 role="heading">{box.label}</TypographyLegacy.H4>
    <InputCheckbox {...box} />
  </Spaced>
);
