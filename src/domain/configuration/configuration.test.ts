import { isValidAppVersion } from './appVersion';
import { getFeatureFlagValue, transformFlagsResponse } from './featureFlags';

describe('an installed version', () => {
  const required = (requiredVersion: string) => [
    { id: '1', operatingSystem: 'IOS', requiredVersion: '99.0.0' },
    { id: '2', operatingSystem: 'ANDROID', requiredVersion },
  ];

  it.each([
    { installed: '3.0.0', least: '2.5.0', valid: true },
    { installed: '2.6.0', least: '2.5.0', valid: true },
    { installed: '2.5.0', least: '2.5.0', valid: true },
    { installed: '2.4.9', least: '2.5.0', valid: false },
    { installed: '1.9.9', least: '2.5.0', valid: false },
    { installed: '2.9.0', least: '2.10.0', valid: false },
    { installed: '2.5', least: '2.5.0', valid: false },
    { installed: '2.6', least: '2.5.0', valid: true },
    { installed: '2.5.1-beta', least: '2.5.1', valid: true },
  ])('$installed is enough for $least: $valid', ({ installed, least, valid }) => {
    expect(isValidAppVersion(required(least), installed, 'android')).toBe(valid);
  });

  it('is enough where nothing is required', () => {
    expect(isValidAppVersion(undefined, '1.0.0', 'ios')).toBe(true);
    expect(isValidAppVersion([], '1.0.0', 'ios')).toBe(true);
    expect(isValidAppVersion(required('9.0.0').slice(1), '1.0.0', 'ios')).toBe(true);
  });
});

it('reads the flags that it knows, the later of two, and takes the others as off', () => {
  const flags = transformFlagsResponse([
    { name: 'isUnderMaintenance', value: true },
    { name: 'somethingElse', value: true },
    { name: 'showRequestInvoiceSwitch', value: true },
    { name: 'isUnderMaintenance', value: false },
  ]);

  expect(flags).toEqual({ isUnderMaintenance: false, showRequestInvoiceSwitch: true });
  expect(getFeatureFlagValue(flags, 'showRequestInvoiceSwitch')).toBe(true);
  expect(getFeatureFlagValue(flags, 'isChangeAddressVisible')).toBe(false);
  expect(getFeatureFlagValue(null, 'isChangeAddressVisible')).toBe(false);
});
