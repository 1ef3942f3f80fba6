export interface GiroInterfaceRepository {
  readonly notYet?: never;
}
