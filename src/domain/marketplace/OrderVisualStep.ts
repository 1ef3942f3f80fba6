import { names } from '../names';

/** The states of an order as its buyer sees them. */
export const OrderVisualStep = names(
  'VALIDATING',
  'PREPARING',
  'IN_DELIVERY',
  'DELIVERED',
  'CANCELLED',
  'NOT_DELIVERED',
);
export type OrderVisualStep = keyof typeof OrderVisualStep;
