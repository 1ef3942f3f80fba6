import type { TransactionSimulation } from '@/domain/financing/propaga';
import type { Cents, Pesos } from '@/domain/money';
import type { Texts } from '@/texts/esMxLocale';

export interface CreditOffer {
  interests: Cents;
  creditLimitAvailable?: Pesos;
  /** The lender refuses this purchase. */
  isBlocked: boolean;
  /** Why it cannot be chosen; empty when it can. */
  reason: string;
}

/** What the lender offers for a basket; nothing for a shop without an approved credit. */
export function creditOfferOf(
  client: { status: string; creditLimitAvailable?: Pesos } | undefined,
  simulation: TransactionSimulation | undefined,
  basketTotal: Cents,
  texts: Texts['basketCheckout']['payment'],
): CreditOffer | undefined {
  if (!simulation || client?.status === 'pre-approved') return undefined;
  const refusal = {
    APPROVED: '',
    MINIM_CREDIT: texts.minimPaymentRequired(simulation.minimalCreditLimit ?? 0),
    NOT_PAYED: texts.notPayments,
    AMOUNT_IS_MAJOR: texts.amountIsMajor,
  }[simulation.purchaseApproved];
  const isOverLimit = basketTotal / 100 > (client?.creditLimitAvailable ?? Infinity);
  return {
    interests: Math.round(Number(simulation.interests ?? 0) * 100),
    creditLimitAvailable: client?.creditLimitAvailable,
    isBlocked: Boolean(refusal),
    reason: refusal || (isOverLimit ? texts.amountIsMajor : ''),
  };
}
