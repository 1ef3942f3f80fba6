import { useEffect } from 'react';
import type { BillingProfile } from '@/domain/billing';
import { getFeatureFlagValue } from '@/domain/configuration/featureFlags';
import { useIsFocused } from '@/ports/accessors';
import { useFetchBillingProfiles, useIsSavingProfile } from '@/state/billing';
import { useGetFeatureFlagsFromAsyncStorage } from '@/state/featureFlags';
import { useFreshState } from '@/state/hooks/useFreshState';
import { transformProfileToCreateOrder } from './profiles';

interface Switched {
  isOn: boolean;
  /** Those that were listed then: a new one turns the switch on. */
  profiles?: BillingProfile[];
}

/** Whether the order asks for an invoice, and to whom it is made out. */
export function useInvoiceChoice() {
  const isOffered = getFeatureFlagValue(useGetFeatureFlagsFromAsyncStorage(), 'showRequestInvoiceSwitch');
  const { billingProfiles, error, isFetching, refetch } = useFetchBillingProfiles();
  const isSaving = useIsSavingProfile();
  /** Until it has been read again, the list may lack what was saved last. */
  const isOutdated = isFetching || isSaving;
  const [chosenId, choose, newestId] = useFreshState<string | undefined>(undefined);
  const [switched, setSwitched, newestSwitch] = useFreshState<Switched | undefined>(undefined);
  const profiles = billingProfiles?.profiles;

  // An equal answer keeps its identity, so a switch that was turned off by hand stays off.
  const isByHand = switched && (switched.profiles === profiles || !profiles?.length);
  const isEnabledBillingProfile = isByHand ? switched.isOn : Boolean(isOffered && profiles?.length);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && isEnabledBillingProfile) void refetch();
  }, [isFocused, isEnabledBillingProfile, refetch]);

  const chosen = isEnabledBillingProfile ? profiles?.find(({ profileId }) => profileId === chosenId) : undefined;
  return {
    isOffered,
    isEnabledBillingProfile,
    setIsEnabledBillingProfile: (isOn: boolean) => setSwitched({ isOn, profiles }),
    profiles,
    isOutdated,
    hasFailed: Boolean(error) && !isOutdated,
    retry: () => void refetch(),
    chosenId,
    choose,
    isDrawn: () => newestId() === chosenId && newestSwitch() === switched,
    fiscalData: chosen && transformProfileToCreateOrder(chosen),
    isComplete: !isEnabledBillingProfile || (Boolean(chosen) && !isOutdated && !error),
  };
}

export type InvoiceChoice = ReturnType<typeof useInvoiceChoice>;
