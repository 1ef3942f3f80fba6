export interface FinancesRepository {
  readonly notYet?: never;
}
