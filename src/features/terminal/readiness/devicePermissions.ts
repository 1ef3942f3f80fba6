import { useEffect, useState } from 'react';
import { readerNeeds } from '@/platform/cardReader/readerNeeds';
import { getPlatform } from '@/platform/getPlatform';
import {
  FIRST_LEVEL_WITH_BLUETOOTH_PERMISSIONS,
  PERMISSIONS,
  type Permission,
  type PermissionAnswers,
} from '@/platform/permissionNames';
import { useAppState } from '@/state/hooks/useAppState';

const LOCATION = [PERMISSIONS.ACCESS_FINE_LOCATION, PERMISSIONS.ACCESS_COARSE_LOCATION];
const BLUETOOTH = [PERMISSIONS.BLUETOOTH_ADVERTISE, PERMISSIONS.BLUETOOTH_CONNECT, PERMISSIONS.BLUETOOTH_SCAN];

/** Checks, without a prompt, whatever the reader needs on this phone and is not known to be granted. */
export async function verifyPermissionsForDevice(known: PermissionAnswers = {}) {
  const { isAndroid, versionOS } = getPlatform();
  const hasBluetoothGroup = isAndroid && Number(versionOS) >= FIRST_LEVEL_WITH_BLUETOOTH_PERMISSIONS;
  const answers = { ...known };
  for (const permission of hasBluetoothGroup ? [...LOCATION, ...BLUETOOTH] : LOCATION) {
    if (answers[permission] !== 'granted') answers[permission] = await readerNeeds().permissions.check(permission);
  }
  return answers;
}

/** Checked at first, and again whenever the application comes back, as it does from the phone's settings. */
export function useAndroidPermissionsDevice() {
  const [permissions, setPermissions] = useState<PermissionAnswers>();
  const isActive = !['background', 'inactive'].includes(useAppState());
  const check = () => void verifyPermissionsForDevice().then(setPermissions, console.log);
  useEffect(() => {
    if (isActive) void verifyPermissionsForDevice().then(setPermissions, console.log);
  }, [isActive]);

  const checked = Object.keys(permissions ?? {}) as Permission[];
  return {
    isChecked: Boolean(permissions),
    missingPermission: checked.find((permission) => permissions?.[permission] !== 'granted') ?? null,
    /** Without a permission no position can be had, however often it is asked for. */
    needsLocation: Boolean(permissions) && LOCATION.every((permission) => permissions?.[permission] !== 'granted'),
    check,
  };
}
