export interface TransactionsRepository {
  readonly notYet?: never;
}
