import type {
  MerchantCheck,
  PaymentFeatures,
  ShouldShowBanner,
  TerminalOrderCheck,
  TransactionErrorDescription,
  TransactionErrorDescriptionRequest,
} from '@/domain/sales/cardMerchant';

export interface TerminalTolvekRepository {
  fetchShouldShowBanner(): Promise<ShouldShowBanner>;
  fetchTransactionErrorDescription(request: TransactionErrorDescriptionRequest): Promise<TransactionErrorDescription>;
  fetchPaymentFeatures(): Promise<PaymentFeatures>;
  /** Sends nothing: the bank account travels with the merchant's registration. */
  registerClabeAccount(): Promise<void>;
  /** Fails for a shop that is no card merchant. */
  checkRegisterMerchant(shopkeeperId: string): Promise<MerchantCheck>;
  checkUserHasTerminal(): Promise<TerminalOrderCheck>;
}
