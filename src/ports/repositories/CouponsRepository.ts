export interface CouponsRepository {
  readonly notYet?: never;
}
