import type { CreditLimit, CreditMenuOptions, CreditStatus } from '@/domain/financing/creditStatus';

export interface FinancesRepository {
  getCreditLimit(): Promise<CreditLimit>;
  checkCreditStatus(): Promise<CreditStatus>;
  /** The whole answer, not only its body. */
  requestCreditPropaga(request: Record<string, unknown>): Promise<{ status: number; body: unknown }>;
  getShopkeeperHasApprovedCredits(): Promise<CreditMenuOptions>;
}
