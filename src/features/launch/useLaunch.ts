import { useEffect, useEffectEvent, useRef } from 'react';
import { settings } from '../../config/settings';
import { isValidAppVersion } from '../../domain/configuration/appVersion';
import { getFeatureFlagValue } from '../../domain/configuration/featureFlags';
import { NetworkError } from '../../domain/errors';
import { getRole } from '../../domain/session/accessTokenClaims';
import { UserInformation } from '../../domain/session/UserInformation';
import { isShopkeeper } from '../../domain/session/UserRole';
import { RootFlowName } from '../../navigation/routes';
import { operatingSystem } from '../../platform/operatingSystem';
import { useMarketplaceManagementRepository, useNavigation } from '../../ports/accessors';
import { useHandleGlobalError, useReportFailure } from '../../state/errorBus';
import { useSetFeatureFlagsToAsyncStorage } from '../../state/featureFlags';
import { useGetAppRequiredVersions, useShopkeeperRoleDependantFeatures } from '../../state/remoteConfiguration';
import { useRole } from '../../state/role';
import { useTransactionsRepositoryBalance } from '../../state/sales';
import { useGetUserInformation, useRefreshToken } from '../../state/session';
import { launchStep, stepOfRole } from './launchStep';

const screen = RootFlowName.LAUNCH_SCREEN;

/** Reads all that decides where a start leads, at once, and goes there. */
export function useLaunch(isWaitOver: boolean) {
  const { rootFlow } = useNavigation(screen);
  const { handleGlobalError } = useHandleGlobalError();
  const { refreshToken } = useRefreshToken();
  const takeFlags = useFlags();

  const { role, isLoadingRole } = useRole();
  const user = useGetUserInformation({ enabled: Boolean(role), retry: false });
  const balance = useTransactionsRepositoryBalance({ enabled: isShopkeeper(role), retry: false });
  const versions = useGetAppRequiredVersions();
  const { menuOptions, isLoadingMenuOptions } = useShopkeeperRoleDependantFeatures(screen);
  useReportFailure(versions.error, screen);
  useReportFailure(balance.error, screen);

  const { userInformation, error: failure } = user;
  const isShopValidated = UserInformation.isValidated(userInformation);
  const isReady =
    isWaitOver &&
    !isLoadingRole &&
    !user.isLoading &&
    !balance.isLoading &&
    !versions.isLoading &&
    !(isShopValidated && isLoadingMenuOptions);
  const isOffline = isReady && Boolean(role) && failure instanceof NetworkError;

  const steps = {
    waitForConnection: () => undefined,
    maintenance: rootFlow.pushToMaintenance,
    updateAvailable: rootFlow.resetToUpdateAvailable,
    registration: () => rootFlow.resetToRegistration(),
    onboarding: () => rootFlow.resetToOnboarding({}),
    home: rootFlow.resetToHome,
    renewSession: async () => {
      try {
        const { accessToken } = await refreshToken();
        steps[stepOfRole(getRole(accessToken))]();
      } catch (error) {
        handleGlobalError({ error, screen });
        // The session that is stored still serves.
        rootFlow.resetToHome();
      }
    },
  };

  const redirectToScreen = useEffectEvent(async () => {
    const flags = failure ? undefined : await takeFlags();
    const step = launchStep({
      role,
      failure,
      isUnderMaintenance: getFeatureFlagValue(flags, 'isUnderMaintenance'),
      isVersionValid: isValidAppVersion(versions.appRequiredVersions, settings.VERSION ?? '', operatingSystem),
      isShopValidated,
    });
    void steps[step]();
  });

  // Under the maintenance screen it goes on watching: a change there leads on.
  useEffect(() => {
    if (isReady && !isOffline) void redirectToScreen();
  }, [isReady, isOffline, menuOptions]);

  return { isOffline };
}

/** The feature flags, asked for together with the other reads, and anew for each further question. */
function useFlags() {
  const { marketplaceManagementRepository } = useMarketplaceManagementRepository();
  const { handleGlobalError } = useHandleGlobalError();
  const { setFeatureFlags } = useSetFeatureFlagsToAsyncStorage();
  const ask = () =>
    marketplaceManagementRepository.fetchFeaturesFlags().then(
      (flags) => ({ flags, error: undefined }),
      (error: unknown) => ({ flags: undefined, error }),
    );
  const first = useRef<ReturnType<typeof ask>>(undefined);
  const askFirst = useEffectEvent(() => {
    first.current ??= ask();
  });
  useEffect(() => askFirst(), []);

  return async () => {
    const answer = first.current ?? ask();
    first.current = undefined;
    const { flags, error } = await answer;
    if (error) handleGlobalError({ error, screen });
    else void setFeatureFlags(flags);
    return flags;
  };
}
