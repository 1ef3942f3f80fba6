import { act, renderHook, waitFor } from '@testing-library/react-native';
import { UnknownError } from '@/domain/errors';
import { useErrorBus } from './errorBus';
import { useGetFeatureFlagsFromAsyncStorage, useSetFeatureFlagsToAsyncStorage } from './featureFlags';
import { useGetSetItem } from './plainStore';
import { useFetchConfigurationVariables, useShopkeeperRoleDependantFeatures } from './remoteConfiguration';
import { useRole } from './role';
import { aSession, queryClient, within } from '@/testing/within';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

afterEach(() => queryClient.clear());

it('shows one shop keeper nothing of the one before', async () => {
  const { auth, change } = aSession();
  let shop = 'first';
  const fetchMenuOptions = jest.fn(async () => ({ shopkeeperId: shop }));
  const ports = {
    auth,
    marketplaceManagementRepository: { fetchMenuOptions },
    financesRepository: {
      getShopkeeperHasApprovedCredits: async () => ({ miCreditOption: true }),
      checkCreditStatus: async () => ({ customerId: shop }),
    },
  };
  const { result } = renderHook(() => useShopkeeperRoleDependantFeatures('HOME'), within(ports));
  await act(async () => undefined);
  expect(fetchMenuOptions).not.toHaveBeenCalled();

  await change('SHOPKEEPER');
  await waitFor(() => expect(result.current.menuOptions).toEqual({ shopkeeperId: 'first' }));
  expect(result.current).toMatchObject({ shopkeeperHasApprovedCredits: true, creditStatus: { customerId: 'first' } });

  await change(undefined);
  expect(result.current).toMatchObject({
    menuOptions: undefined,
    creditStatus: undefined,
    isLoadingMenuOptions: false,
  });

  shop = 'second';
  await change('SHOPKEEPER');
  await waitFor(() => expect(result.current.creditStatus).toEqual({ customerId: 'second' }));
  expect(result.current.menuOptions).toEqual({ shopkeeperId: 'second' });
});

it('reports what could not be read, but no missing credit offer', async () => {
  const fail = (message: string) => async () => Promise.reject(new UnknownError(message));
  const ports = {
    auth: aSession('SHOPKEEPER').auth,
    marketplaceManagementRepository: { fetchMenuOptions: fail('menu') },
    financesRepository: { getShopkeeperHasApprovedCredits: fail('credits'), checkCreditStatus: fail('offer') },
  };
  const { result } = renderHook(() => {
    useShopkeeperRoleDependantFeatures('HOME');
    return useErrorBus().errors;
  }, within(ports));

  await waitFor(() => expect(result.current).toHaveLength(2));
  expect(result.current.map(({ message }) => message)).toEqual(['Unknown error: credits', 'Unknown error: menu']);
});

it('reads the role again for each new reader, and keeps it when that fails', async () => {
  const { auth } = aSession('SHOPKEEPER_DEMO');
  const read = () => renderHook(useRole, within({ auth })).result;
  const first = read();
  expect(first.current).toEqual({ isLoadingRole: true });
  await waitFor(() => expect(first.current).toEqual({ role: 'SHOPKEEPER_DEMO', isLoadingRole: false }));
  expect(auth.getRole).toHaveBeenCalledTimes(1);

  auth.getRole.mockResolvedValueOnce('SHOPKEEPER');
  read();
  await waitFor(() => expect(first.current.role).toBe('SHOPKEEPER'));

  auth.getRole.mockRejectedValueOnce(new Error('The store is locked'));
  read();
  await act(async () => undefined);
  expect(first.current.role).toBe('SHOPKEEPER');
});

it('takes a role that cannot be read as none', async () => {
  const { auth } = aSession('SHOPKEEPER');
  auth.getRole.mockRejectedValue(new Error('Not a token'));
  const { result } = renderHook(useRole, within({ auth }));
  await waitFor(() => expect(result.current).toEqual({ isLoadingRole: false }));
});

describe('when the configuration cannot be read', () => {
  const failing = () => {
    jest.spyOn(console, 'error').mockImplementation();
    return { fetchConfigurationVariables: jest.fn(async () => Promise.reject(new UnknownError())) };
  };

  it('goes by the usual limits for a day', async () => {
    const marketplaceManagementRepository = failing();
    const read = () => renderHook(() => useFetchConfigurationVariables(), within({ marketplaceManagementRepository }));
    const { result, unmount } = read();
    const usual = { orderMinimumPurchaseQuantity: 30000, freeDeliveryMinimumPurchaseQuantity: 50000 };
    await waitFor(() => expect(result.current.configurationVariables).toEqual(usual), { timeout: 3000 });
    unmount();

    expect(read().result.current.configurationVariables).toEqual(usual);
    expect(marketplaceManagementRepository.fetchConfigurationVariables).toHaveBeenCalledTimes(2);
  });

  it('leaves the failure to a caller with a rule of its own', async () => {
    const ports = { marketplaceManagementRepository: failing() };
    const { result } = renderHook(() => useFetchConfigurationVariables({ retry: false }), within(ports));
    await waitFor(() => expect(result.current.isError).toBe(true));
    expect(result.current.configurationVariables).toBeUndefined();
  });
});

it('keeps the flags of the last start, and reads nothing from a damaged store', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const stored = async () => {
    const { result } = renderHook(useGetFeatureFlagsFromAsyncStorage);
    expect(result.current).toBeNull();
    await waitFor(() => expect(result.current).not.toBeNull());
    return result.current;
  };
  const { setFeatureFlags } = renderHook(useSetFeatureFlagsToAsyncStorage).result.current;
  expect(await stored()).toBeUndefined();

  await setFeatureFlags({ isChangeAddressVisible: true });
  await setFeatureFlags(undefined);
  expect(await stored()).toEqual({ isChangeAddressVisible: true });

  await renderHook(useGetSetItem).result.current.setItem('@objFeaturesFlags', '{"isChange');
  expect(await stored()).toBeUndefined();
  expect(log).toHaveBeenCalledWith('Error fetching feature flag from AsyncStorage:', expect.any(SyntaxError));
});
