export interface PaymentsRepository {
  readonly notYet?: never;
}
