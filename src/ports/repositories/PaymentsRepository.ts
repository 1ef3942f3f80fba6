import type { PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import type { SavedCardsPage, SavedCardsParams } from '@/domain/savedCards';

export interface PaymentsRepository {
  /** The active ones. */
  fetchPaymentOptions(): Promise<PaymentOptionName[]>;
  fetchEnabledFeatures(): Promise<{ enabledFeatures: { name: string; status: boolean }[] }>;
  /** The tax regimes by their codes. */
  fetchFiscalTypes(): Promise<{ fiscalTypes: { id: string; description: string }[] }>;
  fetchPaymentMethods(page: SavedCardsParams): Promise<SavedCardsPage>;
  deleteCreditCard(id: string): Promise<void>;
}
