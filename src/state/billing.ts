import { useIsMutating, useQuery } from '@tanstack/react-query';
import type { BillingProfile, FiscalDataUpdate } from '@/domain/billing';
import { useBillingRepository } from '@/ports/accessors';
import { named, writesOf, type ReadOptions } from './operations';

export function useFetchBillingProfiles(options?: ReadOptions<{ profiles: BillingProfile[] }>) {
  const { billingRepository } = useBillingRepository();
  return named(
    'billingProfiles',
    useQuery({
      queryKey: ['fetchBillingProfiles'],
      queryFn: () => billingRepository.fetchBillingProfiles(),
      ...options,
    }),
  );
}

/** Until a profile's creation or change is over, the list may lack it. */
export function useIsSavingProfile() {
  const creations = useIsMutating({ mutationKey: ['createBillingProfiles'] });
  return creations + useIsMutating({ mutationKey: ['updateBillingProfiles'] }) > 0;
}

const write = writesOf(() => useBillingRepository().billingRepository);

export const useCreateBillingProfiles = write(
  'createBillingProfiles',
  (billing, profile: BillingProfile) => billing.createBillingProfiles(profile),
  ['createBillingProfiles'],
);
export const useUpdateBillingProfiles = write(
  'updateBillingProfiles',
  (billing, profile: BillingProfile) => billing.updateBillingProfiles(profile),
  ['updateBillingProfiles'],
);
export const useUpdateFiscalData = write(
  'updateFiscalData',
  (billing, data: FiscalDataUpdate) => billing.updateFiscalData(data),
  ['updateFiscalData'],
);
