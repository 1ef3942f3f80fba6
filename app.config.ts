import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withDangerousMod,
  withGradleProperties,
  withMainApplication,
  type ConfigPlugin,
} from 'expo/config-plugins';
import { spawnSync } from 'node:child_process';
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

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
  // With a wrong key the map stays blank; without any, Android closes the application.
  GOOGLE_MAPS_KEY_ANDROID = 'placeholder',
  LINK_HOSTS = '',
  ...ofApplication
} = settings;

/** Every web address of these hosts opens the application: they serve links and nothing else. */
const linkHosts: string[] = LINK_HOSTS.split(/[\s,]+/).filter(Boolean);

const location = 'Tolvek usa tu ubicación para encontrar la dirección de tu tienda y para cobrar con tu terminal.';
// Nobody is asked for it, but Apple takes no application that links the sensor and says nothing about it.
const motion = 'Tolvek no lee tus datos de movimiento ni de actividad física.';
const camera = 'Tolvek usa la cámara para leer códigos de barras y tomar las fotos que tú elijas.';
const photos = 'Tolvek usa la foto que elijas como imagen de tu perfil.';
const contacts = 'Tolvek lee el contacto que elijas para llenar su número de teléfono.';
const bluetooth = 'Tolvek usa Bluetooth para conectarse con tu Terminal Tolvek®.';

const drawings = './src/assets/app';
const brandColor = '#0277d9';

const firebasePods = ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging'];

const xcode = process.platform === 'darwin' ? spawnSync('xcodebuild', ['-version'], { encoding: 'utf8' }).stdout : '';
// What Xcode 27 builds dies at launch without scenes. With them, pickers and share sheets often find no window in Expo 57.
const enableSceneSupport = Number(/\d+/.exec(xcode)?.[0]) >= 27;

const config: ExpoConfig = {
  name: 'TolvekMX',
  slug: 'tolvek-mx',
  version: '1.0.0',
  scheme: 'tolvekmxapp',
  icon: `${drawings}/icon.png`,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  experiments: { reactCompiler: true },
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
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
    permissions: ['android.permission.POST_NOTIFICATIONS', 'android.permission.BLUETOOTH_ADVERTISE'],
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
    associatedDomains: linkHosts.length > 0 ? linkHosts.map((host) => `applinks:${host}`) : undefined,
    // Push notifications. Signing for the store turns it into "production".
    entitlements: { 'aps-environment': 'development' },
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
        motionUsagePermission: motion,
      },
    ],
    ['expo-camera', { cameraPermission: camera, microphonePermission: false, recordAudioAndroid: false }],
    ['expo-image-picker', { photosPermission: photos, cameraPermission: camera, microphonePermission: false }],
    ['react-native-ble-manager', { bluetoothAlwaysPermission: bluetooth }],
    ['expo-contacts', { contactsPermission: contacts }],
    // Firebase can be linked statically only when it comes from CocoaPods.
    [
      'expo-build-properties',
      { ios: { useFrameworks: 'static', forceStaticLinking: firebasePods, enableSceneSupport } },
    ],
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
    'react-native-appsflyer',
    ['@braze/expo-plugin', { enableBrazeIosPush: false }],
  ],
};

/** What no kit's plugin writes into Android's manifest. */
const withOwnManifest: ConfigPlugin = (given) =>
  withAndroidManifest(given, (project) => {
    const { getMainActivityOrThrow, getMainApplicationOrThrow, addMetaDataItemToMainApplication } =
      AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(project.modResults);
    // The attribution kit brings backup rules too, and two sets stop the build. Ours keep the session out of backups.
    application.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules';
    // The status bar shows only an icon's outline: the coloured one would be a blot.
    const notificationIcon = 'com.google.firebase.messaging.default_notification_icon';
    addMetaDataItemToMainApplication(application, notificationIcon, '@mipmap/ic_launcher_monochrome', 'resource');
    // Else a Bluetooth keyboard that connects, or another letter size, starts the screens anew in the middle of a payment.
    const activity = getMainActivityOrThrow(project.modResults).$;
    const changes = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...changes, 'navigation', 'touchscreen', 'fontScale'])].join('|');
    return project;
  });

/**
 * Android's HTTP client sends a request again by itself, also a payment that the service has already carried out. It does
 * not for a body that can be written but once. Only then may pings end a connection that the network has forgotten.
 * A basket asks for each product by itself, and the client sends only 5 requests to a host at once. All clients share the
 * dispatcher: in a new one an aborted request would not be found.
 */
const sendOnce = `
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.pingInterval(30, java.util.concurrent.TimeUnit.SECONDS)
      client.build().dispatcher.maxRequestsPerHost = 20
      client.addInterceptor { chain ->
        val request = chain.request()
        val once = request.body?.let { body ->
          object : okhttp3.RequestBody() {
            override fun contentType() = body.contentType()
            override fun contentLength() = body.contentLength()
            override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
            override fun isOneShot() = true
          }
        }
        chain.proceed(request.newBuilder().method(request.method, once).build())
      }
    }`.slice(1);

/** Fails where the line before which it belongs is missing. */
const withRequestsSentOnce: ConfigPlugin = (given) =>
  withMainApplication(given, (project) => {
    project.modResults.contents = CodeGenerator.mergeContents({
      src: project.modResults.contents,
      newSrc: sendOnce,
      tag: 'requests-sent-once',
      anchor: /^ *loadReactNative\(this\)/,
      offset: 0,
      comment: '//',
    }).contents;
    return project;
  });

/** The logger may attach only files of the external storage to a mail. Ours lie in the documents: this replaces its list. */
const withAttachableLogs: ConfigPlugin = (given) =>
  withDangerousMod(given, [
    'android',
    async (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      await mkdir(folder, { recursive: true });
      await writeFile(join(folder, 'provider_paths.xml'), '<paths><files-path name="documents" path="." /></paths>\n');
      return project;
    },
  ]);

/** A release build needs more than the template's 512 MB of Metaspace. */
const withBuildMemory: ConfigPlugin = (given) =>
  withGradleProperties(given, (project) => {
    const memory = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(project.modResults, 'org.gradle.jvmargs', memory);
    return project;
  });

export default withAttachableLogs(withBuildMemory(withRequestsSentOnce(withOwnManifest(config))));
