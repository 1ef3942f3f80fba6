import { sampleCreditOrders, sampleDeliveredOrder, sampleOrders } from '../samples/orders';
import type { OrderBillingProfile } from '../src/domain/billing';
import { isCancelled, isRejected, type OrderDto } from '../src/domain/marketplace/Order';
import { catalogue } from './catalogue';
import { part } from './World';

interface PlacedOrder {
  order: OrderDto;
  /** The shop keeper told how the delivery was, or would not say. */
  isReviewed: boolean;
  /** To whom its invoice is made out. */
  fiscalData?: OrderBillingProfile;
}

/** Every order of the marketplace, the newest first. A test may change them: `inState` of the samples moves one on. */
export const placedOrders = part((world): PlacedOrder[] => {
  const { products } = catalogue(world);
  const ofRosa = sampleOrders(world.accountById('rosa')!, products, world.now());
  const ofTomas = sampleCreditOrders(world.accountById('tomas')!, products, world.now(), ofRosa.length);
  const ofNora = sampleDeliveredOrder(
    world.accountById('nora')!,
    products,
    world.now(),
    ofRosa.length + ofTomas.length,
  );
  return [ofNora, ...ofTomas, ...ofRosa].map((order) => ({ order, isReviewed: order !== ofNora }));
});

/** The order was delivered, or will be. */
export const stands = ({ state }: OrderDto) => !isCancelled(state) && !isRejected(state);
