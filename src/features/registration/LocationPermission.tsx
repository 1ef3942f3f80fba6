/*
 * Checks the position permission on opening and, where it is lacking, shows a dialog of our own
 * before the system is asked. Each outcome goes through `tell`, which keeps the dialog and the
 * parent's answer opposite to each other.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { CustomModal } from '@/components/modals/CustomModal';
import { Typography } from '@/components/typography/Typography';
import { showAlert } from '@/platform/alert';
import { useLocationManager } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/** Asks for the phone's position, first in our own words. Tells whether it may be used. */
export function LocationPermission({ onChange }: { onChange: (isAllowed: boolean) => void }) {
  const { t } = useTranslation();
  const texts = t.checkCoverage;
  const { locationManager } = useLocationManager();
  // "Not for now" sets only this, so the parent keeps the false it was told before.
  const [isAsking, setAsking] = useState(false);

  const tell = (isAllowed: boolean) => {
    setAsking(!isAllowed);
    onChange(isAllowed);
  };
  // An effect event sees the latest `onChange` without being a dependency, so a parent that passes
  // a new function on each render does not cause a new check.
  const tellFirst = useEffectEvent(tell);
  useEffect(() => {
    void locationManager.getPermissions().then(({ success }) => tellFirst(success));
  }, [locationManager]);

  async function request() {
    // Reports true ahead of the answer, which closes our dialog before the system's question. A
    // refusal then takes it back: the parent hears true, then false, and the dialog returns along
    // with the alert.
    tell(true);
    const { success } = await locationManager.requestPermissions();
    if (success) return;
    tell(false);
    showAlert('Error', texts.errorPermissionsLocation);
  }

  return (
    <CustomModal.Vertical
      visible={isAsking}
      title={texts.tolvekPermissions}
      topActionLabel={texts.location.request}
      topAction={() => void request()}
      bottomActionLabel={texts.location.notForNow}
      bottomAction={() => setAsking(false)}
    >
      <Typography.Caption>{texts.textModal}</Typography.Caption>
    </CustomModal.Vertical>
  );
}
