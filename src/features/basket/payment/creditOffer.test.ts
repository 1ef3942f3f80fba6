/*
 * Checks how the lender's answers become an offer, on both sides of the credit limit and for a
 * refusal.
 */
import type { AmountClient, TransactionSimulation } from '@/domain/financing/propaga';
import { basketCheckout } from '@/texts/purchases';
import { creditOfferOf } from './creditOffer';

const client = { creditLimitAvailable: 5200, status: 'approved' } as AmountClient;
const simulation = {
  interests: '38.85',
  minimalCreditLimit: 10,
  purchaseApproved: 'APPROVED',
} as TransactionSimulation;
const { payment } = basketCheckout;

test('the lender speaks pesos, the basket cents', () => {
  // 5200 pesos are 520000 cents, and a basket of exactly the limit still passes.
  expect(creditOfferOf(client, simulation, 520000, payment)).toMatchObject({ interests: 3885, reason: '' });
  // One cent more gives a reason without blocking the offer.
  expect(creditOfferOf(client, simulation, 520001, payment)).toMatchObject({
    isBlocked: false,
    reason: payment.amountIsMajor,
  });
  // Without a client there is no limit, so the reason comes from the simulation alone.
  expect(creditOfferOf(undefined, { ...simulation, purchaseApproved: 'MINIM_CREDIT' }, 500, payment)).toMatchObject({
    isBlocked: true,
    reason: 'Requieres un mínimo de compra de $10',
  });
});
