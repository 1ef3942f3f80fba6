import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { aSession, queryClient, within } from '@/testing/within';
import { PragaStatusProvider, TPVStatusProvider, usePragaContext, useTPVStatusContext } from '../holders/cardTerminal';
import { named } from '../operations';
import { NOT_PAIRING } from '../terminal/pairingState';
import { useReaderConnection } from '../terminal/useReaderConnection';
import { useBasketAttempt } from '../useBasketAttempt';
import { useFreshState } from './useFreshState';
import { useLeaving } from './useLeaving';
import { useOnce } from './useOnce';
import { useSubmit } from './useSubmit';

afterEach(() => queryClient.clear());

it('does work once, when it is due, although effects run twice', () => {
  const work = jest.fn();
  const { rerender } = renderHook((isDue: boolean) => useOnce(work, isDue), {
    initialProps: true,
    wrapper: StrictMode,
  });
  rerender(false);
  rerender(true);
  expect(work).toHaveBeenCalledTimes(1);
});

it('takes two presses before the next drawing for one, and a later press anew', async () => {
  const send = jest.fn(async () => undefined);
  const { result } = renderHook(() => useSubmit(send));
  const { submit } = result.current;
  await act(async () => [submit(), submit()]);
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => submit());
  expect(send).toHaveBeenCalledTimes(2);
});

it('lets every press start from the newest value, also before the next drawing', async () => {
  const { result } = renderHook(() => useFreshState(''));
  const [, set, fresh] = result.current;
  await act(async () => ['1', '5', '0', '0'].forEach((digit) => set(fresh() + digit)));
  expect(result.current[0]).toBe('1500');
});

it('leads on once before the next drawing, and again for who went on and back until then', () => {
  let isFocused = true;
  const navigation = { isFocused: () => isFocused } as NavigationProp<ParamListBase>;
  const step = jest.fn(() => (isFocused = false));
  const { result, unmount } = renderHook(useLeaving, {
    wrapper: ({ children }) => <NavigationContext value={navigation}>{children}</NavigationContext>,
  });
  const pressTwice = () => act(() => [1, 2].forEach(() => result.current.leave(step)));
  pressTwice();
  isFocused = true;
  pressTwice();
  expect(step).toHaveBeenCalledTimes(2);
  isFocused = true;
  unmount();
  pressTwice();
  expect(step).toHaveBeenCalledTimes(2);
});

it("hands on a read's whole state when it is spread", async () => {
  const { result } = renderHook(
    () => ({ ...named('total', useQuery({ queryKey: ['total'], queryFn: async () => 5 })) }),
    within({}),
  );
  await waitFor(() => expect(result.current).toMatchObject({ total: 5, isSuccess: true }));
});

it('does not send a change of the basket that waited until the next shop had signed in', async () => {
  const { auth, change } = aSession('SHOPKEEPER');
  const { result } = renderHook(() => useBasketAttempt(), within({ auth }));
  const attempt = result.current;
  const send = jest.fn(async () => undefined);
  await change(undefined);
  await change('SHOPKEEPER');
  expect([await attempt(send), send.mock.calls]).toEqual([false, []]);
});

it('leaves a reader connected that was joined while a former request to join it hung', async () => {
  const module = {
    addListener: jest.fn(),
    removeListeners: jest.fn(),
    disconnectDevice: jest.fn(async () => undefined),
  };
  Object.defineProperty(NativeModules, 'PragaModule', { value: module });
  let lose!: () => void;
  const hanging = new Promise<undefined>((_, reject) => (lose = reject));
  const registerTPV = jest.fn(async () => undefined).mockReturnValueOnce(hanging);
  const ports = {
    auth: { ...aSession().auth, getUserId: async () => '1' },
    businessRepository: { registerTPV },
    clock: { sleep: async () => undefined },
    useIsFocused: () => true,
  };
  const { result } = renderHook(
    () => {
      useReaderConnection(NOT_PAIRING, jest.fn(), true);
      useReaderConnection(NOT_PAIRING, jest.fn(), true);
      return { ...usePragaContext(), ...useTPVStatusContext() };
    },
    within(ports, PragaStatusProvider, TPVStatusProvider),
  );
  act(() => result.current.setPragaStatus({ businessID: 4700, registered: true }));
  await act(async () => DeviceEventEmitter.emit('onReturnDeviceInfo', { serialNumber: 'S1' }));
  expect(result.current.tpvStatus).toMatchObject({ connected: true });
  await act(async () => lose());
  expect(module.disconnectDevice).not.toHaveBeenCalled();
});
