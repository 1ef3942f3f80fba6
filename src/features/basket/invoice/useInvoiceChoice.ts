import { useEffect, useState } from 'react';
import type { BillingProfile } from '@/domain/billing';
import { getFeatureFlagValue } from '@/domain/configuration/featureFlags';
import { useIsFocused } from '@/ports/accessors';
import { useFetchBillingProfiles, useIsUpdatingProfile } from '@/state/billing';
import { useGetFeatureFlagsFromAsyncStorage } from '@/state/featureFlags';
import { transformProfileToCreateOrder } from './profiles';

/** Whether the order asks for an invoice, and to whom it is made out. */
export function useInvoiceChoice() {
  const isOffered = getFeatureFlagValue(useGetFeatureFlagsFromAsyncStorage(), 'showRequestInvoiceSwitch');
  const { billingProfiles, error, isFetching, refetch } = useFetchBillingProfiles();
  const isUpdating = useIsUpdatingProfile();
  /** Until it has been read again, the list may lack the last edit. */
  const isOutdated = isFetching || isUpdating;
  const [isEnabledBillingProfile, setIsEnabledBillingProfile] = useState(false);
  const [chosenId, choose] = useState<string>();
  const profiles = billingProfiles?.profiles;

  // An equal answer keeps its identity, so a switch that was turned off by hand stays off.
  const [seen, setSeen] = useState<BillingProfile[]>();
  if (isOffered && profiles !== seen) {
    setSeen(profiles);
    if (profiles?.length) setIsEnabledBillingProfile(true);
  }

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && isEnabledBillingProfile) void refetch();
  }, [isFocused, isEnabledBillingProfile, refetch]);

  const chosen = isEnabledBillingProfile ? profiles?.find(({ profileId }) => profileId === chosenId) : undefined;
  return {
    isOffered,
    isEnabledBillingProfile,
    setIsEnabledBillingProfile,
    profiles,
    isOutdated,
    hasFailed: Boolean(error) && !isOutdated,
    retry: () => void refetch(),
    chosenId,
    choose,
    fiscalData: chosen && transformProfileToCreateOrder(chosen),
    isComplete: !isEnabledBillingProfile || (Boolean(chosen) && !isOutdated && !error),
  };
}

export type InvoiceChoice = ReturnType<typeof useInvoiceChoice>;
