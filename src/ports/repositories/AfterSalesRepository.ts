export interface AfterSalesRepository {
  readonly notYet?: never;
}
