import { NativeModules } from 'react-native';
import { startKitOnce, whenKitRunsFor } from './kit';

// The fault would hang for a minute.
jest.setTimeout(5000);

test('a charge that was left while the kit started does not take it from the next merchant', async () => {
  const startModule = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 10)));
  Object.defineProperty(NativeModules, 'PragaModule', {
    value: { startModule, addListener() {}, removeListeners() {} },
  });
  let hasLeft = false;
  const former = whenKitRunsFor(1, () => hasLeft);
  hasLeft = true;
  void startKitOnce(2);
  const next = whenKitRunsFor(2, () => false);
  expect(await former).toBe(false);
  expect(await next).toBe(true);
  expect(startModule).toHaveBeenCalledTimes(2);
});
