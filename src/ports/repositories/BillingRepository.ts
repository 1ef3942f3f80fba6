export interface BillingRepository {
  readonly notYet?: never;
}
