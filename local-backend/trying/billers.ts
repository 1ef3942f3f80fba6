import { referenceEndings, TOTAL_PLAY_IDENTIFIER_WITH_BILL } from '../../samples/billers';
import type { Subject } from './Subject';

const cashOrCard = (name: string, category: string) => ({
  name: `Cash or card: ${name}`,
  path: ['SELL_BILLER'],
  params: { category, screen: 'CASH_OR_CARD' },
});

export const billers: Subject = {
  title: 'Biller sales',
  hints: [
    `A bill whose reference ends in ${referenceEndings.paid} is paid, in ${referenceEndings.silent} cannot be consulted, in ${referenceEndings.refused} is refused.`,
    `TotalPlay's bar code ${TOTAL_PLAY_IDENTIFIER_WITH_BILL} owes 500; Gas Lucero takes any 8 to 12 digits. Movistar sells top-ups.`,
    '8112345678 has a balance of 1,000 for cash sales; below 500 it is called low.',
    'The card walkthrough takes no money. It fails for 999.',
  ],
  screens: [
    { name: 'Services page', path: ['HOME', 'MARKETPLACE', 'BILLER_SERVICES'] },
    cashOrCard('bills', 'UTILITY'),
    cashOrCard('top-ups', 'TOP_UP'),
    cashOrCard('gift cards', 'GIFT_CARD'),
    { name: 'Prepaid balance', path: ['HOME', 'BALANCE_RECHARGE'] },
    { name: 'Card walkthrough', path: ['PAY_WITH_CARD'] },
  ],
};
