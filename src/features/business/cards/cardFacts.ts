import { PaymentProvider, type SavedCard } from '@/domain/savedCards';

/** They come as a number, which has lost its leading zeros. */
export const lastFour = ({ binRest }: Pick<SavedCard, 'binRest'>) =>
  binRest == null ? '' : String(binRest).padStart(4, '0');

/** Whose picture a card shows. */
export function brandOf({ type }: Pick<SavedCard, 'type'>) {
  const provider = type?.toUpperCase();
  if (provider === PaymentProvider.MASTERCARD) return 'MASTERCARD';
  return provider === PaymentProvider.AMEX ? 'AMEX' : 'VISA';
}
