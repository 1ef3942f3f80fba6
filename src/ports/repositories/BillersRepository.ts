export interface BillersRepository {
  readonly notYet?: never;
}
