import { Camera } from 'expo-camera';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import { PERMISSIONS, type Permission, type RuntimePermissions } from './permissionNames';

const answerOf = (isGranted: boolean) => (isGranted ? 'granted' : 'denied');

/** An iPhone asks for Bluetooth by itself, when it is first used. */
async function onIPhone(permission: Permission, prompts: boolean) {
  switch (permission) {
    case PERMISSIONS.CAMERA:
      return (await (prompts ? Camera.requestCameraPermissionsAsync() : Camera.getCameraPermissionsAsync())).granted;
    case PERMISSIONS.ACCESS_FINE_LOCATION:
    case PERMISSIONS.ACCESS_COARSE_LOCATION:
      return (
        (await (prompts ? requestForegroundPermissionsAsync() : getForegroundPermissionsAsync())).status === 'granted'
      );
    default:
      return true;
  }
}

const LOCATIONS: Permission[] = [PERMISSIONS.ACCESS_FINE_LOCATION, PERMISSIONS.ACCESS_COARSE_LOCATION];

/** Android 12 drops a question for the precise location alone. */
const onAndroid = async (permission: Permission) =>
  LOCATIONS.includes(permission)
    ? (await PermissionsAndroid.requestMultiple(LOCATIONS))[permission]
    : PermissionsAndroid.request(permission);

export const permissions: RuntimePermissions = {
  check: async (permission) =>
    answerOf(await (Platform.OS === 'android' ? PermissionsAndroid.check(permission) : onIPhone(permission, false))),
  request: async (permission) =>
    Platform.OS === 'android' ? onAndroid(permission) : answerOf(await onIPhone(permission, true)),
};

/** The application's own page in the phone's settings. */
export function openAppSettings() {
  (Platform.OS === 'ios' ? Linking.openURL('app-settings:') : Linking.openSettings()).catch(console.log);
}
