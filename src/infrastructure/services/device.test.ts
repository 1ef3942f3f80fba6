import * as picker from 'expo-image-picker';
import * as location from 'expo-location';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import { UnableToOpenEmailError, UnableToOpenWhatsappError } from '@/domain/errors';
import { BrazeNative } from './BrazeNative';
import { CloudMessagingNative } from './CloudMessagingNative';
import { ContactManagerNative } from './ContactManagerNative';
import { EmailManagerNative } from './EmailManagerNative';
import { ImagePickerNative } from './ImagePickerNative';
import { LocationManagerDevice } from './LocationManagerDevice';

jest.mock('react-native', () => ({
  Linking: { openURL: jest.fn() },
  PermissionsAndroid: { request: jest.fn() },
  Platform: {},
}));
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: () => new Promise(() => undefined),
  getLastKnownPositionAsync: async () => null,
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));
const mockAskOnIphone = jest.fn();
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => undefined,
  requestPermission: () => mockAskOnIphone(),
}));
/** Never started, it never answers. */
jest.mock('@braze/react-native-sdk', () => ({ getDeviceId: () => undefined }));

beforeEach(() => jest.clearAllMocks());

it.each([
  { OS: 'android', Version: 33, android: 1, iphone: 0 },
  { OS: 'android', Version: 32, android: 0, iphone: 0 },
  { OS: 'ios', Version: '17.0', android: 0, iphone: 1 },
])('asks for notifications where the system wants it: $OS $Version', async ({ android, iphone, ...phone }) => {
  Object.assign(Platform, phone);
  await new CloudMessagingNative().requestPermission();
  expect(PermissionsAndroid.request).toHaveBeenCalledTimes(android);
  expect(mockAskOnIphone).toHaveBeenCalledTimes(iphone);
});

it('does not keep the attribution waiting in a build without engagement keys', async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
  await expect(new BrazeNative().getTrackingId()).rejects.toBeUndefined();
});

it.each([
  { answer: { status: 'granted', android: { accuracy: 'fine' } }, result: { success: true } },
  { answer: { status: 'granted', android: { accuracy: 'coarse' } }, result: { success: false, error: 'denied' } },
  { answer: { status: 'denied' }, result: { success: false, error: 'denied' } },
  { before: { canAskAgain: false }, answer: { status: 'denied' }, result: { success: false, error: 'blocked' } },
  {
    before: { canAskAgain: true, android: { accuracy: 'coarse' } },
    answer: { status: 'granted', android: { accuracy: 'coarse' } },
    result: { success: false, error: 'blocked' },
  },
])('is allowed the position only when it is exact: $answer after $before', async ({ before, answer, result }) => {
  jest.mocked(location.getForegroundPermissionsAsync).mockResolvedValue((before ?? { canAskAgain: true }) as never);
  jest.mocked(location.requestForegroundPermissionsAsync).mockResolvedValue(answer as never);
  expect(await new LocationManagerDevice().requestPermissions()).toEqual(result);
});

it('gives up on a position after 30 seconds, without failing', async () => {
  jest.useFakeTimers();
  const position = new LocationManagerDevice().getCurrentPositionLocation();
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  expect(await position).toMatchObject({ success: false });
});

it('tells a chosen photo from a closed picker and from a broken one', async () => {
  const photo = { uri: 'file:///a.jpg', width: 4, height: 3, fileName: 'a.jpg' };
  jest
    .mocked(picker.launchImageLibraryAsync)
    .mockResolvedValueOnce({ canceled: false, assets: [{ ...photo, type: 'image', mimeType: 'image/jpeg' }] })
    .mockResolvedValueOnce({ canceled: true, assets: null })
    .mockRejectedValueOnce(new Error('No gallery'));
  const { launchImageLibrary } = new ImagePickerNative();

  expect(await launchImageLibrary()).toEqual({ ...photo, type: 'image/jpeg' });
  await expect(launchImageLibrary()).rejects.toBeUndefined();
  expect(await launchImageLibrary()).toEqual({ uri: '', width: 0, height: 0, fileName: '', type: '' });
});

it('opens the web page of a missing application, and names a channel that cannot be opened', async () => {
  const openURL = jest.mocked(Linking.openURL).mockRejectedValue(new Error('No application'));
  const contact = new ContactManagerNative();
  await expect(contact.openWhatsapp()).rejects.toBeInstanceOf(UnableToOpenWhatsappError);
  await expect(new EmailManagerNative().openMailToTolvek()).rejects.toBeInstanceOf(UnableToOpenEmailError);

  openURL.mockRejectedValueOnce(new Error('No application')).mockResolvedValueOnce(true);
  await expect(contact.openInstagram()).resolves.toBeUndefined();
});
