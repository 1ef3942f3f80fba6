import type { POSTerminalTransactionData } from '@/domain/sales/cardReader';

export interface SignAreaProps {
  transaction: POSTerminalTransactionData;
  /** Of the merchant that charges. */
  businessId?: number;
  onSignedTransaction: (sign: string) => void;
  /** An iPhone's pad tells this itself; on Android it comes as the kit's event. */
  onVoucher: (signed: boolean) => void;
}
