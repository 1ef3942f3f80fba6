import { act, render } from '@testing-library/react-native';
import { StrictMode, useState, type ReactNode } from 'react';
import { NetworkError, UnauthorizedError, UnknownError } from '@/domain/errors';
import type { UserRole } from '@/domain/session/UserRole';
import { NetworkProvider } from '@/state/network';
import { aSession, queryClient, within } from '@/testing/within';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { LaunchScreen } from './LaunchScreen';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('expo-font', () => ({ useFonts: () => [true] }));
jest.useFakeTimers();
afterEach(() => queryClient.clear());

const after = <T,>(ms: number, value?: T) => new Promise<T>((resolve) => setTimeout(resolve, ms, value));

/** In small steps: the screen is drawn again between them. */
async function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
}

const user = { company: { shops: [{ validationStatus: 'VALIDATED' }] } };
const pairOf = (role: UserRole) => ({ accessToken: `e30.${btoa(JSON.stringify({ role }))}.` });

const usual = {
  getRole: async (): Promise<UserRole | undefined> => 'SHOPKEEPER',
  me: async () => user,
  refreshTokenPair: async () => pairOf('SHOPKEEPER'),
  isRefusedByOneService: async () => true,
  fetchBalance: async () => 0,
  fetchMenuOptions: async () => ({ pay: true }),
  fetchFeaturesFlags: async () => ({ isUnderMaintenance: false }),
  getAppRequiredVersions: async () => [],
  getBanners: async () => [],
};

const Around = ({ children }: { children: ReactNode }) => (
  <TranslationProvider locales={locales}>
    <NetworkProvider client={queryClient}>{children}</NetworkProvider>
  </TranslationProvider>
);

/** Starts as a development build may, with every effect run twice. */
function start(answers: Partial<typeof usual> = {}) {
  const world = { ...usual, ...answers };
  const session = aSession();
  const steps: string[] = [];
  let setIsFocused: (isFocused: boolean) => void;
  const take = (step: string) => () => {
    steps.push(step);
    setIsFocused(false);
  };
  const ports = {
    auth: { ...session.auth, ...world },
    transactionsRepository: world,
    marketplaceManagementRepository: world,
    metaRepository: world,
    bannersRepository: world,
    productsRepository: {},
    financesRepository: {
      getShopkeeperHasApprovedCredits: async () => ({ miCreditOption: false }),
      checkCreditStatus: async () => ({}),
    },
    analytics: { setCurrentScreen: jest.fn() },
    cloudMessaging: { requestPermission: jest.fn(async () => undefined) },
    clock: { sleep: after },
    useSafeArea: () => ({ bottom: 0 }),
    Animation: () => null,
    useIsFocused() {
      const [isFocused, set] = useState(true);
      setIsFocused = set;
      return isFocused;
    },
    useNavigation: () => ({ rootFlow: new Proxy({}, { get: (_, step: string) => take(step) }) }),
  };
  const { wrapper: Within } = within(ports, Around);
  render(
    <StrictMode>
      <Within>
        <LaunchScreen />
      </Within>
    </StrictMode>,
  );
  const goBack = () => act(async () => setIsFocused(true));
  return { steps, goBack, endSession: () => session.change(), ...ports };
}

const fails = (error: Error) => () => Promise.reject(error);
const demo = async () => 'SHOPKEEPER_DEMO' as const;

it('asks and tells once, at the beginning, and leaves after two and a half seconds', async () => {
  const fetchFeaturesFlags = jest.fn(usual.fetchFeaturesFlags);
  const { steps, analytics, cloudMessaging } = start({ fetchFeaturesFlags });
  await pass(2400);
  expect(steps).toEqual([]);
  expect(fetchFeaturesFlags).toHaveBeenCalled();
  await pass(100);

  expect(steps).toEqual(['resetToHome']);
  expect(fetchFeaturesFlags).toHaveBeenCalledTimes(1);
  expect(analytics.setCurrentScreen.mock.calls).toEqual([['Splash']]);
  expect(cloudMessaging.requestPermission).toHaveBeenCalledTimes(1);
});

it.each<[string, Partial<typeof usual>]>([
  [
    'a role, and for the reads that it makes due',
    { getRole: () => after(3000, 'SHOPKEEPER'), me: () => after(1000, user) },
  ],
  ['the balance', { fetchBalance: () => after(4000, 0) }],
  ['the required versions', { getAppRequiredVersions: () => after(4000, []) }],
  ["a validated shop's menu", { fetchMenuOptions: () => after(4000, { pay: true }) }],
])('waits for %s', async (_, answers) => {
  const { steps } = start(answers);
  await pass(3900);
  expect(steps).toEqual([]);
  await pass(500);
  expect(steps).toEqual(['resetToHome']);
});

it.each<[string, Partial<typeof usual>, string]>([
  ['a role that cannot be read', { getRole: fails(new Error('Not a token')) }, 'resetToOnboarding'],
  ['a failed menu', { fetchMenuOptions: fails(new UnknownError()) }, 'resetToHome'],
  ['a failed balance', { fetchBalance: fails(new UnknownError()) }, 'resetToHome'],
  [
    'silent versions, asked once',
    { getAppRequiredVersions: () => after(2000).then(fails(new NetworkError())) },
    'resetToHome',
  ],
  ['a silent menu, asked once', { fetchMenuOptions: () => after(2000).then(fails(new NetworkError())) }, 'resetToHome'],
  ['failed versions', { getAppRequiredVersions: fails(new UnknownError()) }, 'resetToHome'],
  ['failed flags', { fetchFeaturesFlags: fails(new UnknownError()) }, 'resetToHome'],
  [
    'maintenance, though the account cannot be read',
    { me: fails(new UnknownError()), fetchFeaturesFlags: async () => ({ isUnderMaintenance: true }) },
    'pushToMaintenance',
  ],
  [
    "an approved shop's new role",
    { getRole: demo, refreshTokenPair: async () => pairOf('REGISTER_ALLOWED') },
    'resetToRegistration',
  ],
  ['a renewal that is lost', { getRole: demo, refreshTokenPair: fails(new NetworkError()) }, 'resetToHome'],
  [
    'a refused renewal of a session that still serves',
    { getRole: demo, refreshTokenPair: fails(new UnauthorizedError()) },
    'resetToHome',
  ],
  [
    'a menu that comes when it has left',
    { me: async () => ({ company: { shops: [] } }), fetchMenuOptions: () => after(2700, { pay: false }) },
    'resetToHome',
  ],
])('goes on, once, after %s', async (_, answers, step) => {
  const { steps } = start(answers);
  await pass(3000);
  expect(steps).toEqual([step]);
});

it('routes anew when the session ends meanwhile', async () => {
  const refreshTokenPair = fails(new UnauthorizedError());
  const { steps, endSession } = start({
    getRole: demo,
    refreshTokenPair,
    isRefusedByOneService: () => after(1000, false),
  });
  await pass(3000);
  await endSession();
  await pass(1000);
  expect(steps).toEqual(['resetToOnboarding']);
});

it.each<[string, number, Partial<typeof usual>]>([
  ['a shop keeper', 1, {}],
  ['who has yet to register', 0, { getRole: async () => 'REGISTER_ALLOWED' }],
  ['a demo whose role is about to change', 0, { getRole: demo }],
])("with the record of %s asks for the home's banners %i times", async (_, times, answers) => {
  const getBanners = jest.fn(usual.getBanners);
  start({ me: () => after(1000, user), ...answers, getBanners });
  await pass(900);
  expect(getBanners).not.toHaveBeenCalled();
  await pass(300);
  expect(getBanners).toHaveBeenCalledTimes(times);
});

it('lets the home read anew what was read for a demo', async () => {
  start({ getRole: demo });
  await pass(3000);
  expect(queryClient.getQueryState(['menu-options'])).toMatchObject({ isInvalidated: true });
});

it('routes again under the maintenance screen: for who comes back from it, and when the menu changes', async () => {
  let isUnderMaintenance = true;
  const { steps, goBack } = start({ fetchFeaturesFlags: async () => ({ isUnderMaintenance }) });
  await pass(3000);
  await goBack();
  await pass(100);
  expect(steps).toEqual(['pushToMaintenance', 'pushToMaintenance']);

  isUnderMaintenance = false;
  queryClient.setQueryData(['menu-options'], { pay: false });
  await pass(200);
  expect(steps.slice(2)).toEqual(['resetToHome']);
});
