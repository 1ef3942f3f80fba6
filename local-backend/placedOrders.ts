import { sampleOrders } from '../samples/orders';
import type { OrderDto } from '../src/domain/marketplace/Order';
import { catalogue } from './services/products';
import { part } from './World';

interface PlacedOrder {
  order: OrderDto;
  /** The shop keeper told how the delivery was, or would not say. */
  isReviewed: boolean;
}

/** Every order of the marketplace, the newest first. A test may change them: `inState` of the samples moves one on. */
export const placedOrders = part((world): PlacedOrder[] => {
  const rosa = world.accountById('rosa')!;
  return sampleOrders(rosa, catalogue(world).products, world.now()).map((order) => ({ order, isReviewed: true }));
});
