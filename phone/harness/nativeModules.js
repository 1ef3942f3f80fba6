/* global jest, wire, nativeCalls */
// Only what is written in Java or Swift is replaced: the kits' own JavaScript runs, and checks what it is given.
require('react-native-gesture-handler/jestSetup');

// React tells here of an error that has taken the whole screen away.
globalThis.crashes = [];
globalThis.reportError = (error) => globalThis.crashes.push(error);

// Here a worklet runs like any function. Each is kept as it is made, to see what it would call on a phone.
globalThis.worklets = [];
// eslint-disable-next-line no-extend-native
Object.defineProperty(Function.prototype, '__closure', {
  set(value) {
    globalThis.worklets.push(Object.defineProperty(this, '__closure', { value, writable: true, enumerable: true }));
  },
});

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-secure-store', () => {
  const kept = new Map();
  const at = (key, { keychainService = '' } = {}) => `${keychainService}-${key}`;
  return {
    getItemAsync: async (key, place) => kept.get(at(key, place)) ?? null,
    setItemAsync: async (key, value, place) => void kept.set(at(key, place), value),
    deleteItemAsync: async (key, place) => void kept.delete(at(key, place)),
  };
});

// Expo's own stand-ins answer `undefined`.
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: require('node:crypto').randomUUID,
  digest: async (_sha256, bytes) =>
    Uint8Array.from(require('node:crypto').createHash('sha256').update(bytes).digest()).buffer,
}));
jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  getForegroundPermissionsAsync: async () => ({ status: 'granted', granted: true }),
  requestForegroundPermissionsAsync: async () => ({ status: 'granted', granted: true }),
  getLastKnownPositionAsync: async () => ({ coords: { latitude: 25.6457, longitude: -100.3095 } }),
}));
jest.mock('expo-camera/build/ExpoCameraManager', () => {
  const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });
  return { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted };
});
jest.mock('expo-camera/build/ExpoCamera', () => {
  const { Component, createElement } = require('react');
  return class Camera extends Component {
    componentDidMount = () => this.props.onCameraReady?.();
    takePicture = async () => ({ uri: 'file:///photo.jpg', base64: '/9j/2Q==', width: 3, height: 4, format: 'jpg' });
    render = () => createElement('Camera', this.props);
  };
});
// Android's ripple sends commands to its view.
require('react-native/Libraries/Components/View/ViewNativeComponent').Commands = {
  hotspotUpdate() {},
  setPressed() {},
};

const { readFileSync } = require('node:fs');
const { DeviceEventEmitter, NativeModules, Platform } = require('react-native');

globalThis.nativeCalls = [];

/** A module with the methods that the kit declares for it. Each keeps its call and answers nothing. */
function nativeModule(name, declaration, answers = {}) {
  const declared = declaration ? readFileSync(`node_modules/${declaration}`, 'utf8').match(/\w+(?=\()/g) : [];
  const keep = (method) => [method, async (...args) => void nativeCalls.push([`${name}.${method}`, ...args])];
  const methods = Object.fromEntries([...declared, 'addListener', 'removeListeners'].map(keep));
  Object.defineProperty(NativeModules, name, { value: { ...methods, getConstants: () => ({}), ...answers } });
}

const firebase = (kit, name, answers) =>
  nativeModule(`NativeRNFBTurbo${name}`, `@react-native-firebase/${kit}/specs/NativeRNFBTurbo${name}.ts`, answers);
firebase('app', 'App', { NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }] });
firebase('app', 'Utils');
firebase('analytics', 'Analytics');
firebase('crashlytics', 'Crashlytics');
firebase('messaging', 'Messaging', { isRegisteredForRemoteNotifications: true, getToken: async () => 'a-token' });
nativeModule('BrazeReactBridge', '@braze/react-native-sdk/src/specs/NativeBrazeReactModule.ts');
nativeModule('RNAppsFlyer', 'react-native-appsflyer/index.js');
nativeModule('PCAppsFlyer');
nativeModule('FileLogger', 'react-native-file-logger/src/NativeFileLogger.ts');
nativeModule('RNMapsAirModule', 'react-native-maps/src/specs/NativeAirMapsModule.ts');
nativeModule('RNCWebViewModule', 'react-native-webview/src/NativeRNCWebViewModule.ts');
nativeModule('RNCNetInfo', undefined, {
  configure() {},
  getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
});

// Bluetooth is on and no device is near. The kit hears of an answer through a callback, the last argument.
const bluetooth = readFileSync('node_modules/react-native-ble-manager/src/NativeBleManager.ts', 'utf8');
const answering = (method, ...answer) => [
  method,
  (...args) => {
    nativeCalls.push([`BleManager.${method}`, ...args.slice(0, -1)]);
    args.at(-1)?.(...answer);
  },
];
const listening = (event) => [event, (listener) => DeviceEventEmitter.addListener(`BleManager.${event}`, listener)];
nativeModule(
  'BleManager',
  undefined,
  Object.fromEntries([
    ...bluetooth.match(/\w+(?=\()/g).map((method) => answering(method, null, /Peripherals$/.test(method) ? [] : null)),
    answering('checkState', 'on'),
    ...bluetooth.match(/on\w+(?=: EventEmitter)/g).map(listening),
  ]),
);

/** The phone's own XMLHttpRequest, over a real connection. */
async function exchange(id, method, url, headers, { string: body } = {}) {
  const emit = (event, ...values) => DeviceEventEmitter.emit(event, [id, ...values]);
  try {
    const answer = await wire(url, { method, headers, body });
    const text = await answer.text();
    emit('didReceiveNetworkResponse', answer.status, Object.fromEntries(answer.headers), url);
    emit('didReceiveNetworkData', text);
    emit('didCompleteNetworkResponse', null);
  } catch (failure) {
    emit('didCompleteNetworkResponse', String(failure));
  }
}
let lastId = 0;
NativeModules.Networking.sendRequest = Platform.select({
  android: (method, url, id, headers, data) => void exchange(id, method, url, headers, data),
  ios({ method, url, headers, data }, started) {
    started(++lastId);
    void exchange(lastId, method, url, headers, data);
  },
});
globalThis.XMLHttpRequest = require('react-native/Libraries/Network/XMLHttpRequest').default;
globalThis.FormData = require('react-native/Libraries/Network/FormData').default;
Object.defineProperty(Platform, 'Version', { value: Platform.OS === 'ios' ? '18.0' : 34 });
nativeModule('PermissionsAndroid', undefined, {
  requestPermission: async () => 'granted',
  requestMultiplePermissions: async (names) => Object.fromEntries(names.map((name) => [name, 'granted'])),
  checkPermission: async () => true,
});
