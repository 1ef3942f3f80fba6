export interface PublicHolidaysRepository {
  readonly notYet?: never;
}
