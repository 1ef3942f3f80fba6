import { useMutation, useQuery } from '@tanstack/react-query';
import type { FeatureFlags } from '@/domain/configuration/featureFlags';
import {
  MARKETPLACE_CONFIGURATION_VARIABLES_FALLBACK,
  type MarketplaceConfigurationVariables,
  type MenuOptions,
  type TermsDocument,
  type UserAWSCredentials,
} from '@/domain/configuration/marketplace';
import type { FileType } from '@/domain/financing/vocabulary';
import { useCloudMessaging, useMarketplaceManagementRepository, useMetaRepository } from '@/ports/accessors';
import { useCheckCreditStatus, useGetShopkeeperHasApprovedCredits } from './financing';
import { named, run, withFields, type ReadOptions } from './operations';
import { useOnceSignedIn, useRole } from './role';
import { useReportFailureOfShop } from './session';

export const DAY_IN_MILLISECONDS = 86_400_000;

export function useFeaturesFlags(options?: ReadOptions<FeatureFlags>) {
  const { marketplaceManagementRepository } = useMarketplaceManagementRepository();
  return useQuery({
    queryKey: ['fetchFeaturesFlags'],
    queryFn: () => marketplaceManagementRepository.fetchFeaturesFlags(),
    ...options,
  });
}

/** What the signed-in shop keeper may see. */
export function useFetchMenuOptions(options?: ReadOptions<MenuOptions>) {
  const { marketplaceManagementRepository } = useMarketplaceManagementRepository();
  return named(
    'menuOptions',
    useQuery({
      queryKey: ['menu-options'],
      queryFn: () => marketplaceManagementRepository.fetchMenuOptions(),
      ...useOnceSignedIn(options),
    }),
  );
}

/**
 * The limits of an order, asked for once a day. When the server fails twice, usual values take their place for that
 * day; a caller with a retry rule of its own gets the failure.
 */
export function useFetchConfigurationVariables(options?: ReadOptions<MarketplaceConfigurationVariables>) {
  const { marketplaceManagementRepository } = useMarketplaceManagementRepository();
  return named(
    'configurationVariables',
    // eslint-disable-next-line @tanstack/query/exhaustive-deps -- `retry` changes no answer
    useQuery({
      queryKey: ['marketplace-configuration-variables'],
      queryFn: async ({ client, queryKey }) => {
        try {
          return await marketplaceManagementRepository.fetchConfigurationVariables();
        } catch (error) {
          const isFirstFailure = !client.getQueryState(queryKey)?.fetchFailureCount;
          if (isFirstFailure || options?.retry !== undefined) throw error;
          console.error("The usual configuration takes the place of the server's:", error);
          return MARKETPLACE_CONFIGURATION_VARIABLES_FALLBACK;
        }
      },
      staleTime: DAY_IN_MILLISECONDS,
      retry: 1,
      ...options,
    }),
  );
}

/** A lender's document. */
export function useFetchTermsAndPolitics(type: FileType, options?: ReadOptions<TermsDocument>) {
  const { marketplaceManagementRepository } = useMarketplaceManagementRepository();
  return useQuery({
    queryKey: ['terms-conditions-finances', type],
    queryFn: () => marketplaceManagementRepository.fetchTermsAndPolitics(type),
    ...options,
  });
}

export function useCheckZipCode() {
  const { marketplaceManagementRepository } = useMarketplaceManagementRepository();
  return run(
    'checkZipCode',
    useMutation({ mutationFn: (zipCode: string) => marketplaceManagementRepository.checkZipCode(zipCode) }),
  );
}

const noCredentials: Partial<UserAWSCredentials> = { credentials: undefined, bucket: undefined };

export function useFetchUserAWSCredentials(options?: ReadOptions<UserAWSCredentials>) {
  const { marketplaceManagementRepository } = useMarketplaceManagementRepository();
  const read = useQuery({
    queryKey: ['fetchUserAWSCredentials'],
    queryFn: () => marketplaceManagementRepository.fetchUserAWSCredentials(),
    ...options,
  });
  return withFields(read, noCredentials);
}

export function useGetAppRequiredVersions() {
  const { metaRepository } = useMetaRepository();
  return named(
    'appRequiredVersions',
    useQuery({
      queryKey: ['getAppRequiredVersions'],
      queryFn: () => metaRepository.getAppRequiredVersions(),
      meta: { belongsToNoShop: true },
      retry: false,
    }),
  );
}

/** What depends on who is signed in. Failures are reported under the screen's name. */
export function useShopkeeperRoleDependantFeatures(screen: string, options?: { staleTime?: number; retry?: boolean }) {
  const { role } = useRole();
  const credits = useGetShopkeeperHasApprovedCredits(options);
  const menu = useFetchMenuOptions(options);
  const creditStatus = useCheckCreditStatus(options);
  useReportFailureOfShop(credits.error, screen);
  useReportFailureOfShop(role && menu.error, screen);
  return {
    shopkeeperHasApprovedCredits: credits.shopkeeperHasApprovedCredits,
    isLoadingShopkeeperHasApprovedCredits: credits.isLoading,
    menuOptions: menu.menuOptions,
    isLoadingMenuOptions: menu.isLoading,
    creditStatus: creditStatus.data,
    isLoadingCreditStatus: creditStatus.isLoading,
    refetchCreditStatus: creditStatus.refetch,
  };
}

export function useRequestPermission() {
  const { cloudMessaging } = useCloudMessaging();
  return { requestPermission: () => cloudMessaging.requestPermission() };
}
