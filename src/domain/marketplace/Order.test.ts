import { aLocation, aProduct, somePrices } from '../../../samples/aProduct';
import { DiscountedPrices, isCancelled, isCompleted, isRejected, OrderLogic, OrderState } from './Order';
import { mapPaymentOption, PaymentOptionName } from './paymentOptions';

it('tells ended orders by their state', () => {
  const states = Object.values(OrderState);
  expect(states.filter(isCancelled)).toEqual(['CANCELLED', 'CANCELLATION_IN_PROGRESS']);
  expect(states.filter(isRejected)).toEqual(['REJECTED']);
  expect(states.filter(isCompleted)).toEqual(['COMPLETED']);
});

it('puts an order on credit only when the credit was chosen', () => {
  const notInCash = Object.values(PaymentOptionName).filter((option) => mapPaymentOption(option) !== 'CASH');
  expect(notInCash.map((option) => [option, mapPaymentOption(option)])).toEqual([['TOLVEK_CREDIT', 'CREDIT']]);
});

it('adds up an order at the user’s warehouse, and what was taken off', () => {
  const locations = [aLocation({ prices: somePrices({ priceAfterTaxes: 3013 }) })];
  const order = {
    orderItems: [
      { product: aProduct('1', { locations }), quantity: 4 },
      { product: aProduct('2', { locations }), quantity: 1 },
    ],
  };
  expect(OrderLogic.getPurchasePrice(order, '17')).toBe(15065);
  expect(OrderLogic.getPurchasePrice(order, 'elsewhere')).toBe(0);
  expect(DiscountedPrices.getDiscount({ priceAfterTaxes: 10000, deliveryCost: 5000, finalPrice: 12000 })).toBe(3000);
});
