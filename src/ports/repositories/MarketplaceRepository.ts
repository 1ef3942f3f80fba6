export interface MarketplaceRepository {
  readonly notYet?: never;
}
