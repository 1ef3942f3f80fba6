export interface ProductsRepository {
  readonly notYet?: never;
}
