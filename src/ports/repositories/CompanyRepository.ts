export interface CompanyRepository {
  readonly notYet?: never;
}
