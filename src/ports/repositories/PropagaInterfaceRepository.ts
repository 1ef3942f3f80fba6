export interface PropagaInterfaceRepository {
  readonly notYet?: never;
}
