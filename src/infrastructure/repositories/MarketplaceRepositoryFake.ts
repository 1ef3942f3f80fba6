import type { Cents } from '@/domain/money';
import { dateToWeekDay } from '@/domain/weekDay';
import type { MarketplaceRepository } from '@/ports/repositories/MarketplaceRepository';

export const DELIVERY_AMOUNT: Cents = 5000;
export const FREE_DELIVERY_AMOUNT: Cents = 50000;

/** No service keeps these settings: the application uses this class too. */
export class MarketplaceRepositoryFake implements MarketplaceRepository {
  constructor(
    private readonly deliveryAmount = DELIVERY_AMOUNT,
    private freeDeliveryAmount = FREE_DELIVERY_AMOUNT,
  ) {}

  fetchDeliveryAmount = async () => this.deliveryAmount;

  fetchFreeDeliveryAmount = async () => this.freeDeliveryAmount;

  setFreeDeliveryAmount(amount: Cents) {
    this.freeDeliveryAmount = amount;
  }

  fetchDeliveryDay = async () => dateToWeekDay(new Date());
}
