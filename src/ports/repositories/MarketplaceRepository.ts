import type { WeekDay } from '@/domain/weekDay';

/** What delivery costs, in whole cents, and when it comes to a shop without a day of its own. */
export interface MarketplaceRepository {
  fetchDeliveryAmount(): Promise<number>;
  /** The basket's total from which delivery is free. */
  fetchFreeDeliveryAmount(): Promise<number>;
  setFreeDeliveryAmount(amount: number): void;
  fetchDeliveryDay(): Promise<WeekDay>;
}
