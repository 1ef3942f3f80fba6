import { isOneOf, names } from '../names';

export const MarketplaceFeatureFlags = names(
  'showRequestInvoiceSwitch',
  'isUnderMaintenance',
  'isChangeAddressVisible',
);
export type MarketplaceFeatureFlags = keyof typeof MarketplaceFeatureFlags;

/** The flags that the server gave; the others count as off. */
export type FeatureFlags = Partial<Record<MarketplaceFeatureFlags, unknown>>;

/** Where the plain store keeps them. They outlive the session: a start without a connection goes by the last ones. */
export const FEATURE_FLAG_KEY_ITEM = '@objFeaturesFlags';

export const transformFlagsResponse = (flags: { name: string; value: unknown }[]): FeatureFlags =>
  Object.fromEntries(
    flags.filter(({ name }) => isOneOf(MarketplaceFeatureFlags, name)).map(({ name, value }) => [name, value]),
  );

export const getFeatureFlagValue = (flags: FeatureFlags | null | undefined, name: MarketplaceFeatureFlags) =>
  Boolean(flags?.[name]);
