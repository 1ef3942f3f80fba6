/** Android's names, on every platform. */
export const PERMISSIONS = {
  CAMERA: 'android.permission.CAMERA',
  ACCESS_FINE_LOCATION: 'android.permission.ACCESS_FINE_LOCATION',
  ACCESS_COARSE_LOCATION: 'android.permission.ACCESS_COARSE_LOCATION',
  BLUETOOTH_ADVERTISE: 'android.permission.BLUETOOTH_ADVERTISE',
  BLUETOOTH_CONNECT: 'android.permission.BLUETOOTH_CONNECT',
  BLUETOOTH_SCAN: 'android.permission.BLUETOOTH_SCAN',
} as const;
export type Permission = (typeof PERMISSIONS)[keyof typeof PERMISSIONS];

type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';
export type PermissionAnswers = Partial<Record<Permission, PermissionAnswer>>;

export interface RuntimePermissions {
  /** Never prompts. */
  check(permission: Permission): Promise<PermissionAnswer>;
  request(permission: Permission): Promise<PermissionAnswer>;
}

/** The API level of Android 12. */
export const FIRST_LEVEL_WITH_BLUETOOTH_PERMISSIONS = 31;
