import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { settings } from '@/config/settings';
import { isValidAppVersion } from '@/domain/configuration/appVersion';
import { getFeatureFlagValue, type FeatureFlags } from '@/domain/configuration/featureFlags';
import { NetworkError, UnauthorizedError } from '@/domain/errors';
import { isAccountRefused } from '@/domain/isRefusal';
import { getRole } from '@/domain/session/accessTokenClaims';
import { UserInformation } from '@/domain/session/UserInformation';
import { isShopkeeper } from '@/domain/session/UserRole';
import { RootFlowName } from '@/navigation/routes';
import { operatingSystem } from '@/platform/operatingSystem';
import { useAuth, useClock, useIsFocused, useMarketplaceManagementRepository, useNavigation } from '@/ports/accessors';
import { useHandleGlobalError, useReportFailure } from '@/state/errorBus';
import { useSetFeatureFlagsToAsyncStorage } from '@/state/featureFlags';
import { useNetworkContext } from '@/state/network';
import { useGetAppRequiredVersions, useShopkeeperRoleDependantFeatures } from '@/state/remoteConfiguration';
import { useRole } from '@/state/role';
import { useTransactionsRepositoryBalance } from '@/state/sales';
import { useGetUserInformation, useRefreshToken, useReportFailureOfShop } from '@/state/session';
import { launchStep, stepOfRole } from './launchStep';

const screen = RootFlowName.LAUNCH_SCREEN;

/** Milliseconds. Without a connection an attempt fails at once, and its button would seem to do nothing. */
const SHORTEST_ATTEMPT = 1000;

/** Reads all that decides where a start leads, at once, and goes there. Tells whether that will be the home. */
export function useLaunch(isWaitOver: boolean) {
  const { rootFlow } = useNavigation(screen);
  const { handleGlobalError } = useHandleGlobalError();
  const queryClient = useQueryClient();
  const { refreshToken } = useRefreshToken();
  const { auth } = useAuth();
  const { updateConnection } = useNetworkContext();
  const isFocused = useIsFocused();
  const { clock } = useClock();

  const { role, isLoadingRole } = useRole();
  const user = useGetUserInformation({ enabled: Boolean(role), retry: false });
  const balance = useTransactionsRepositoryBalance({ enabled: isShopkeeper(role), retry: false });
  const versions = useGetAppRequiredVersions();
  const { menuOptions, isLoadingMenuOptions } = useShopkeeperRoleDependantFeatures(screen, { retry: false });
  const takeFlags = useFlags(user.isLoading);
  useReportFailure(versions.error, screen);
  useReportFailureOfShop(balance.error, screen);

  const { userInformation, error: failure } = user;
  const isShopValidated = UserInformation.isValidated(userInformation);
  const isLoadingMore = balance.isLoading || versions.isLoading || (isShopValidated && isLoadingMenuOptions);
  // Without a connection nobody waits for what else would fail.
  const isReady =
    isWaitOver && !isLoadingRole && !user.isLoading && (failure instanceof NetworkError || !isLoadingMore);

  const hasLeft = useRef(false);
  const steps = {
    maintenance: rootFlow.pushToMaintenance,
    updateAvailable: rootFlow.resetToUpdateAvailable,
    registration: () => rootFlow.resetToRegistration(),
    onboarding: () => rootFlow.resetToOnboarding({}),
    home: rootFlow.resetToHome,
    // Only the connection is missing, the session is still good. When it is back, the failed reads are made again.
    waiting: () => updateConnection(false, { canRetry: true }),
  };

  async function stepAfterRenewal() {
    try {
      const { accessToken } = await refreshToken();
      // What was read for the former role serves no home.
      void queryClient.invalidateQueries({ refetchType: 'none' });
      return stepOfRole(getRole(accessToken));
    } catch (error) {
      handleGlobalError({ error, screen });
      // The session that is stored still serves, or ends now: then the start is routed anew.
      if (error instanceof UnauthorizedError) await auth.isRefusedByOneService();
      // Nobody could sign out of a home that reads nothing.
      return failure && isAccountRefused(error) ? 'onboarding' : 'home';
    }
  }

  const stepFor = (flags?: FeatureFlags) =>
    launchStep({
      role,
      failure,
      isUnderMaintenance: getFeatureFlagValue(flags, 'isUnderMaintenance'),
      isVersionValid: isValidAppVersion(versions.appRequiredVersions, settings.VERSION ?? '', operatingSystem),
      isShopValidated,
    });

  const redirectToScreen = useEffectEvent(async (isOutdated: () => boolean) => {
    const first = stepFor(await takeFlags());
    const step = first === 'renewSession' ? await stepAfterRenewal() : first;
    if (step === 'waiting') await clock.sleep(SHORTEST_ATTEMPT);
    if (isOutdated() || hasLeft.current) return;
    hasLeft.current = step !== 'maintenance' && step !== 'waiting';
    steps[step]();
  });

  // It routes again when the session ends meanwhile, and when another attempt fails. Under the maintenance screen it
  // does so when the menu options change, and when the user comes back to it.
  const routedWith = useRef(menuOptions);
  useEffect(() => {
    if (!isReady || (!isFocused && menuOptions === routedWith.current)) return undefined;
    routedWith.current = menuOptions;
    let isOutdated = false;
    void redirectToScreen(() => isOutdated);
    return () => {
      isOutdated = true;
    };
  }, [isReady, failure, isFocused, menuOptions, role]);

  return Boolean(userInformation) && stepFor() === 'home';
}

/** The feature flags, asked for together with the shop keeper's record, and anew for each further question. */
function useFlags(isAsking: boolean) {
  const { marketplaceManagementRepository } = useMarketplaceManagementRepository();
  const { handleGlobalError } = useHandleGlobalError();
  const { setFeatureFlags } = useSetFeatureFlagsToAsyncStorage();
  const early = useRef<Promise<FeatureFlags>>(undefined);

  useEffect(() => {
    early.current ??= marketplaceManagementRepository.fetchFeaturesFlags();
    // A failure counts only when the flags are taken.
    early.current.catch(() => undefined);
  }, [marketplaceManagementRepository, isAsking]);

  return async function takeFlags() {
    const answer = early.current ?? marketplaceManagementRepository.fetchFeaturesFlags();
    early.current = undefined;
    try {
      const flags = await answer;
      void setFeatureFlags(flags);
      return flags;
    } catch (error) {
      handleGlobalError({ error, screen });
      return undefined;
    }
  };
}
