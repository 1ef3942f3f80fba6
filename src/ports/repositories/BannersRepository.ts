export interface BannersRepository {
  readonly notYet?: never;
}
