export interface OrdersRepository {
  readonly notYet?: never;
}
