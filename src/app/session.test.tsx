import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { token } from '../../local-backend/tokens';
import { NetworkError } from '@/domain/errors';
import type { AddressDTO } from '@/domain/session/account';
import { answering, lost, success, type Reply } from '@/testing/answering';
import { TransactionsRepositoryApi } from '@/infrastructure/repositories/TransactionsRepositoryApi';
import { aPhone } from '@/testing/aPhone';
import { DependencyContainerContext } from '@/ports/container';
import type { DependencyContainer } from '@/ports/DependencyContainer';
import { useRole } from '@/state/role';
import { useGetChargeLimits, useTransactionsRepositoryBalance } from '@/state/sales';
import { useUpdateShopAddress, useUserId, useUserLocationId } from '@/state/session';

jest.mock('@/platform/downloadFile', () => ({}));

beforeEach(() => {
  for (const method of ['debug', 'log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});

const pair = (sub: string, locationId = '17') => ({
  accessToken: token({ sub, role: 'SHOPKEEPER', locationId }, new Date(), 48),
  refreshToken: token({ sub }, new Date(), 720),
});

function show<T>(useScreen: () => T, ...replies: Reply[]) {
  const network = answering(...replies);
  const { auth, random, queryClient } = aPhone();
  queryClient.setDefaultOptions({ queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } });
  const ports: Partial<DependencyContainer> = {
    auth,
    transactionsRepository: new TransactionsRepositoryApi(auth, random),
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <DependencyContainerContext value={ports as DependencyContainer}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </DependencyContainerContext>
  );
  return { auth, network, screen: renderHook(useScreen, { wrapper }).result };
}

it('lets a screen that stays wait for a session, and show each shop only its own', async () => {
  const useScreen = () => {
    const { balance, isError } = useTransactionsRepositoryBalance();
    return [useRole().role, useUserId().userId, useUserLocationId().userLocationId, balance, isError];
  };
  const { auth, network, screen } = show(useScreen, success({ balance: 1000 }), success({ balance: 5 }));
  const shows = (...values: unknown[]) => waitFor(() => expect(screen.current).toEqual([...values, false]));

  await shows(undefined, undefined, '', undefined);
  await act(() => auth.saveTokenPair(pair('rosa')));
  await shows('SHOPKEEPER', 'rosa', '17', 1000);
  await act(() => auth.logout());
  await shows(undefined, undefined, undefined, undefined);
  await act(() => auth.saveTokenPair(pair('julian', '18')));
  await shows('SHOPKEEPER', 'julian', '18', 5);
  expect(network.sent).toEqual(['GET /v1/ledgers/rosa', 'GET /v1/ledgers/julian']);
});

it('has changed an address only once the token carries it', async () => {
  const onSuccess = jest.fn();
  const changed = success({ status: 'ok' });
  const replies = [changed, lost, changed, success(pair('rosa', '18'))];
  const { auth, screen } = show(() => useUpdateShopAddress({ onSuccess }), ...replies);
  await auth.saveTokenPair(pair('rosa'));
  const change = () => screen.current.mutateAsync({} as AddressDTO);

  await act(() => expect(change()).rejects.toThrow(NetworkError));
  expect([onSuccess.mock.calls, await auth.getDecodedLocationId()]).toEqual([[], '17']);
  await act(change);
  expect([onSuccess.mock.calls.length, await auth.getDecodedLocationId()]).toEqual([1, '18']);
});

it('asks for the charge limits once, whatever the screen wishes', async () => {
  const { auth, network, screen } = show(() => useGetChargeLimits({ retry: 3, retryDelay: 0 }).error, lost, lost);
  await act(() => auth.saveTokenPair(pair('rosa')));
  await waitFor(() => expect(screen.current).toBeInstanceOf(NetworkError));
  expect(network.sent).toHaveLength(1);
});
