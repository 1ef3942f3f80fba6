export interface BasketsRepository {
  readonly notYet?: never;
}
