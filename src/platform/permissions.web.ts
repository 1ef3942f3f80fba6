import { showAlert } from './alert';
import { PERMISSIONS, type Permission, type RuntimePermissions } from './permissionNames';

const toAskFor = new Set<Permission>([PERMISSIONS.CAMERA]);

const check = async (permission: Permission) => (toAskFor.has(permission) ? 'denied' : 'granted');

const isCameraAllowed = () =>
  new Promise<boolean>((answer) =>
    showAlert('¿Permitir que Tolvek use la cámara?', '', [
      { text: 'No permitir', style: 'cancel', onPress: () => answer(false) },
      { text: 'Permitir', onPress: () => answer(true) },
    ]),
  );

/** A browser stands for a phone that has allowed everything but the camera, for which it asks. */
export const permissions: RuntimePermissions = {
  check,
  async request(permission) {
    if (toAskFor.has(permission) && (await isCameraAllowed())) toAskFor.delete(permission);
    return check(permission);
  },
};

/** A page has no settings to open. */
export function openAppSettings() {}
