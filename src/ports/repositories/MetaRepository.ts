export interface MetaRepository {
  readonly notYet?: never;
}
