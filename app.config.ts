import type { ExpoConfig } from 'expo/config';

/** Every build setting is read from the environment variable TOLVEK_NAME and reaches the application as NAME. */
const settings = Object.fromEntries(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('TOLVEK_'))
    .map(([name, value]) => [name.slice('TOLVEK_'.length), value]),
);

/** What only the phone projects need stays out of the application. */
const {
  GOOGLE_SERVICES_ANDROID = './firebase/google-services.json',
  GOOGLE_SERVICES_IOS = './firebase/GoogleService-Info.plist',
  GOOGLE_MAPS_KEY_ANDROID,
  ...ofApplication
} = settings;

const location = 'Tolvek usa tu ubicación para encontrar la dirección de tu tienda.';
const camera = 'Tolvek usa la cámara para leer códigos de barras y tomar las fotos que tú elijas.';
const photos = 'Tolvek usa la foto que elijas como imagen de tu perfil.';
const contacts = 'Tolvek lee el contacto que elijas para llenar su número de teléfono.';

const drawings = './src/assets/app';
const brandColor = '#0277d9';

const config: ExpoConfig = {
  name: 'TolvekMX',
  slug: 'tolvek-mx',
  version: '1.0.0',
  scheme: 'tolvekmxapp',
  icon: `${drawings}/icon.png`,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  extra: { settings: ofApplication },
  android: {
    package: 'mx.tolvek.app',
    adaptiveIcon: {
      foregroundImage: `${drawings}/icon-foreground.png`,
      monochromeImage: `${drawings}/icon-monochrome.png`,
      backgroundColor: brandColor,
    },
    googleServicesFile: GOOGLE_SERVICES_ANDROID,
    config: { googleMaps: { apiKey: GOOGLE_MAPS_KEY_ANDROID } },
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.WRITE_CONTACTS',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  ios: {
    bundleIdentifier: 'mx.tolvek.app',
    supportsTablet: false,
    googleServicesFile: GOOGLE_SERVICES_IOS,
    infoPlist: {
      CFBundleDevelopmentRegion: 'es-MX',
      LSApplicationQueriesSchemes: ['instagram', 'fb', 'tel', 'mailto', 'whatsapp'],
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${drawings}/favicon.png` },
  plugins: [
    'expo-font',
    // As large as the shop on the launch screen.
    ['expo-splash-screen', { image: `${drawings}/splash.png`, imageWidth: 160, backgroundColor: brandColor }],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-camera', { cameraPermission: camera, microphonePermission: false, recordAudioAndroid: false }],
    ['expo-image-picker', { photosPermission: photos, cameraPermission: camera, microphonePermission: false }],
    ['expo-contacts', { contactsPermission: contacts }],
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    '@react-native-firebase/app',
    '@react-native-firebase/crashlytics',
    'react-native-appsflyer',
    ['@braze/expo-plugin', { enableBrazeIosPush: false }],
  ],
};

export default config;
