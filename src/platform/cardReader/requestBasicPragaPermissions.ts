import { PermissionsAndroid, Platform } from 'react-native';
import { PERMISSIONS, type PermissionAnswers } from '../permissionNames';
import { usesStandIn } from './usesStandIn';

/** Whether the card reader may be used. Only the position counts: older phones know no Bluetooth permissions. */
export async function requestBasicPragaPermissions(): Promise<boolean> {
  if (Platform.OS !== 'android' || usesStandIn()) return true;
  const answers: PermissionAnswers | undefined = await PermissionsAndroid.requestMultiple([
    PERMISSIONS.BLUETOOTH_CONNECT,
    PERMISSIONS.BLUETOOTH_SCAN,
    PERMISSIONS.BLUETOOTH_ADVERTISE,
    PERMISSIONS.ACCESS_FINE_LOCATION,
    PERMISSIONS.ACCESS_COARSE_LOCATION,
  ]);
  if (!answers) return true;
  return [answers[PERMISSIONS.ACCESS_FINE_LOCATION], answers[PERMISSIONS.ACCESS_COARSE_LOCATION]].includes('granted');
}
