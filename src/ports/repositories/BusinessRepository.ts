export interface BusinessRepository {
  readonly notYet?: never;
}
