import { Linking, Platform } from 'react-native';
import BleManager from 'react-native-ble-manager';
import type { BluetoothAdapter, BluetoothState } from './bluetoothAdapter';
import { FIRST_LEVEL_WITH_BLUETOOTH_PERMISSIONS, PERMISSIONS } from './permissionNames';
import { permissions } from './permissions';

const states: Record<string, BluetoothState> = {
  on: 'PoweredOn',
  off: 'PoweredOff',
  turning_on: 'Resetting',
  turning_off: 'Resetting',
  resetting: 'Resetting',
  unsupported: 'Unsupported',
  // An iPhone whose owner has refused it to the application. Its settings mend both.
  unauthorized: 'PoweredOff',
};
const stateOf = (told: string) => states[told] ?? 'Unknown';

let started: Promise<void> | undefined;

async function getState() {
  // Fails on a phone without Bluetooth, which the state then tells.
  await (started ??= BleManager.start({ showAlert: false }).catch(console.log));
  return stateOf(await BleManager.checkState());
}

export const bluetooth: BluetoothAdapter = {
  getState,
  onState(listener) {
    let isListening = true;
    const subscription = BleManager.onDidUpdateState(({ state }) => listener(stateOf(state)));
    getState().then((state) => isListening && listener(state), console.log);
    return () => {
      isListening = false;
      subscription.remove();
    };
  },
  async requestToEnable() {
    if (Platform.OS !== 'android') return Linking.openSettings();
    // Without this permission the request would close the application.
    const mayAsk =
      Platform.Version < FIRST_LEVEL_WITH_BLUETOOTH_PERMISSIONS ||
      (await permissions.request(PERMISSIONS.BLUETOOTH_CONNECT)) === 'granted';
    if (!mayAsk) throw new Error('Bluetooth is not permitted');
    return BleManager.enableBluetooth();
  },
};
