import type { Cents } from '@/domain/money';
import type { WeekDay } from '@/domain/weekDay';

/** What delivery costs, and when it comes to a shop without a day of its own. */
export interface MarketplaceRepository {
  fetchDeliveryAmount(): Promise<Cents>;
  /** The basket's total from which delivery is free. */
  fetchFreeDeliveryAmount(): Promise<Cents>;
  setFreeDeliveryAmount(amount: Cents): void;
  fetchDeliveryDay(): Promise<WeekDay>;
}
