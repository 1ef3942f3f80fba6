import type { BillingProfile, FiscalDataUpdate } from '@/domain/billing';

export interface BillingRepository {
  /** The session's access token carries the new data once this has ended. */
  updateFiscalData(data: FiscalDataUpdate): Promise<void>;
  fetchBillingProfiles(): Promise<{ profiles: BillingProfile[] }>;
  createBillingProfiles(profile: BillingProfile): Promise<unknown>;
  updateBillingProfiles(profile: BillingProfile): Promise<unknown>;
}
