import { screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Linking } from 'react-native';
import { goHome, happens, isAtHome, isAtRoute, makeActivityAnew, openScreen, pressBackKey, reads } from './walk';

const connect = (isConnected: boolean) =>
  happens('netInfo.networkStatusDidChange', { type: isConnected ? 'wifi' : 'none', isConnected });

// The preset's stand-in hears of no link.
jest.spyOn(Linking, 'addEventListener').mockImplementation((...args) => DeviceEventEmitter.addListener(...args));

test('a shop that is signed in comes to its home, from where any screen can be opened', async () => {
  await goHome();
  await openScreen(['ONBOARDING']);
  await isAtRoute('WALKTHROUGH');

  // What Android says before it has looked covers nothing.
  await happens('netInfo.networkStatusDidChange', { type: 'unknown', isConnected: false });
  expect(screen.queryByText(/no hay\s+conexión/)).toBeNull();

  // The back key reaches no screen that the panel covers, not even one that begins to listen beneath it.
  await connect(false);
  await pressBackKey();
  await isAtRoute('WALKTHROUGH');
  await openScreen(['HOME', 'MARKETPLACE', 'SUCCESS_REGISTER_BUSINESS']);
  await isAtRoute('SUCCESS_REGISTER_BUSINESS');
  await pressBackKey();
  await connect(true);
  await isAtRoute('SUCCESS_REGISTER_BUSINESS');

  makeActivityAnew();
  await isAtHome();
  await reads('Bebidas');
  await happens('url', { url: 'tolvekmxapp://promotions' });
  await isAtRoute('OFFERS_SEARCH');
});
