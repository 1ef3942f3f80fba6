import { useState } from 'react';
import { BLUETOOTH_STATES } from '@/platform/bluetoothAdapter';
import { readerNeeds } from '@/platform/cardReader/readerNeeds';
import { openAppSettings } from '@/platform/permissions';
import { useIsFocused, useLocationManager } from '@/ports/accessors';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useAndroidPermissionsDevice } from './devicePermissions';
import { readinessModal, type Readiness, type ReadinessModal } from './readinessModal';
import { useBluetoothStatus, useGPSStatus } from './watchers';

/** Whether the phone lets the card reader work: permissions, Bluetooth and a position. */
export function useReadiness() {
  const isFocused = useIsFocused();
  const { locationManager } = useLocationManager();
  const { isChecked, missingPermission, needsLocation, check } = useAndroidPermissionsDevice();
  const adapter = useBluetoothStatus();
  const [locationFailed, setLocationFailed] = useState(false);
  const { positionGPSStatus, refetchLocation } = useGPSStatus({ onErrorCallback: () => setLocationFailed(true) });

  const now: Readiness = {
    isInSight: isFocused && isChecked && adapter !== BLUETOOTH_STATES.Unknown,
    bluetoothOff: adapter === BLUETOOTH_STATES.PoweredOff,
    locationUnavailable: locationFailed && !needsLocation && !positionGPSStatus,
    isPermissionMissing: missingPermission !== null,
  };
  const [before, setBefore] = useState({ ...now, isInSight: false });
  const [modal, setModal] = useState<ReadinessModal>();
  if (JSON.stringify(before) !== JSON.stringify(now)) {
    setBefore(now);
    setModal(readinessModal(modal, before, now));
  }

  async function requestPermission() {
    if (!missingPermission) return;
    if ((await readerNeeds().permissions.request(missingPermission)) === 'granted') return check();
    setModal(undefined);
    openAppSettings();
  }

  async function activateFeatures() {
    if (!needsLocation && !positionGPSStatus) {
      if (!(await locationManager.getCurrentPositionLocation()).success) return;
      setLocationFailed(false);
    }
    if (!now.bluetoothOff) return;
    await readerNeeds()
      .bluetooth.requestToEnable()
      .then(
        () => setModal(undefined),
        () => setModal('features'),
      );
  }

  const activation = useSubmit(activateFeatures);
  return {
    modal,
    refetchLocation,
    handleRequestPermissions: useSubmit(() => requestPermission().catch(console.log)).submit,
    handleActivateFeatures: activation.submit,
    isActivating: activation.isSubmitting,
  };
}
