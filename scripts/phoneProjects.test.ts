import { execFileSync } from 'node:child_process';

type Element = { $: Record<string, string> };

it('makes phone projects that hold the permissions, their reasons, the links and the push settings', () => {
  const env = { ...process.env, TOLVEK_LINK_HOSTS: 'ir.tolvek.example', TOLVEK_GOOGLE_MAPS_KEY_ANDROID: 'map-key' };
  const command = [require.resolve('expo/bin/cli'), 'config', '--type', 'introspect', '--json'];
  const config = JSON.parse(execFileSync(process.execPath, command, { env, encoding: 'utf8' }));
  const { android, ios } = config._internal.modResults;

  const { manifest } = android.manifest;
  const permissions = (manifest['uses-permission'] as Element[]).filter(({ $ }) => $['tools:node'] !== 'remove');
  expect(permissions.map(({ $ }) => $['android:name']!.split('.').at(-1))).toEqual(
    expect.arrayContaining(['ACCESS_FINE_LOCATION', 'CAMERA', 'POST_NOTIFICATIONS']),
  );
  const application = JSON.stringify(manifest.application);
  for (const value of ['tolvekmxapp', 'ir.tolvek.example', 'map-key']) expect(application).toContain(`"${value}"`);
  expect(manifest.application[0].$['tools:replace']).toContain('dataExtractionRules');

  // A reason that nobody wrote is the kit's own, in English.
  const reasons = Object.entries(ios.infoPlist).filter(([key]) => key.endsWith('UsageDescription'));
  expect(Object.fromEntries(reasons)).toEqual({
    NSBluetoothAlwaysUsageDescription: expect.stringMatching(/^Tolvek /),
    NSCameraUsageDescription: expect.stringMatching(/^Tolvek /),
    NSContactsUsageDescription: expect.stringMatching(/^Tolvek /),
    NSLocationWhenInUseUsageDescription: expect.stringMatching(/^Tolvek /),
    NSMotionUsageDescription: expect.stringMatching(/^Tolvek /),
    NSPhotoLibraryUsageDescription: expect.stringMatching(/^Tolvek /),
  });
  expect(ios.infoPlist.CFBundleURLTypes[0].CFBundleURLSchemes).toContain('tolvekmxapp');
  expect(ios.entitlements).toEqual({
    'aps-environment': 'development',
    'com.apple.developer.associated-domains': ['applinks:ir.tolvek.example'],
  });
});
