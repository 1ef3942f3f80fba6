export type ReadinessModal = 'permissions' | 'features' | undefined;

export interface Readiness {
  /** The pad is in front, and the phone has told how it stands. */
  isInSight: boolean;
  bluetoothOff: boolean;
  locationUnavailable: boolean;
  isPermissionMissing: boolean;
}

/** A dialog opens only as the pad comes into sight, never into somebody's typing, and closes when its reason changes. */
export function readinessModal(shown: ReadinessModal, before: Readiness, now: Readiness): ReadinessModal {
  if (!now.isInSight) return undefined;
  if (!before.isInSight) {
    if (now.bluetoothOff || now.locationUnavailable) return 'features';
    return now.isPermissionMissing ? 'permissions' : undefined;
  }
  if (shown === 'permissions') return now.isPermissionMissing ? shown : undefined;
  const hasChanged = now.bluetoothOff !== before.bluetoothOff || now.locationUnavailable !== before.locationUnavailable;
  return hasChanged ? undefined : shown;
}
