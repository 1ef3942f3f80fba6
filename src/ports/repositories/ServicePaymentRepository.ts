export interface ServicePaymentRepository {
  readonly notYet?: never;
}
