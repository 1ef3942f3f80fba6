export interface MarketplaceManagementRepository {
  readonly notYet?: never;
}
