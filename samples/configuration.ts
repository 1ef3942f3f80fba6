import type { AppRequiredVersion } from '../src/domain/configuration/appVersion';
import type { FeatureFlags } from '../src/domain/configuration/featureFlags';
import {
  MARKETPLACE_CONFIGURATION_VARIABLES_FALLBACK,
  type MarketplaceConfigurationVariables,
  type MenuOptions,
  type TermsDocument,
  type UserAWSCredentials,
} from '../src/domain/configuration/marketplace';
import { names } from '../src/domain/names';
import { sampleId } from './ids';

export const OperatingSystem = names('ANDROID', 'IOS');
export type OperatingSystem = keyof typeof OperatingSystem;

const requiredOn =
  (operatingSystem: OperatingSystem) =>
  (overrides?: Partial<AppRequiredVersion>): AppRequiredVersion[] => [
    { id: sampleId(10, 1), operatingSystem, requiredVersion: '2.0', ...overrides },
  ];

export const getAppRequiredVersionAndroid = requiredOn(OperatingSystem.ANDROID);
export const getAppRequiredVersionIos = requiredOn(OperatingSystem.IOS);

export const getTermOfService = (): TermsDocument => ({
  url: 'https://tolvek.example/terminos-surte-ahora-paga-despues',
});

export const getFetchFeaturesFlags = (): FeatureFlags => ({
  isUnderMaintenance: false,
  showRequestInvoiceSwitch: false,
  isChangeAddressVisible: false,
});

export const getMenuOptions = (): MenuOptions => ({
  shopkeeperId: '100201001',
  charge: true,
  pay: true,
  myProfile: true,
  myCharges: true,
});

export const createMarketplaceConfigurationVariables = (): MarketplaceConfigurationVariables => ({
  ...MARKETPLACE_CONFIGURATION_VARIABLES_FALLBACK,
});

export const createListEnableFeaturesFixture = () => ({
  enabledFeatures: [
    { name: 'cobrar', status: true },
    { name: 'pagar', status: false },
  ],
});

/** They open nothing, not even the local back end's storage. */
export const getFetchUserAWSCredentials = (): UserAWSCredentials => ({
  credentials: { accessKeyId: 'QXRWUPL', secretAccessKey: '7391', sessionToken: 'Tq8LmRv2KdNhW0s' },
  bucket: { name: 'tolvek-logs', path: `/v1/logs/2024/1/15/${sampleId(10, 2)}` },
});
