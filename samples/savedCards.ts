import type { SavedCard, SavedCardsPage } from '../src/domain/savedCards';
import { builder } from './builder';
import { sampleId } from './ids';
import { FIXTURE_SHOPKEEPER, ROSA } from './personas';

const SAVED = '2023-11-07T23:33:19.999Z';

const card = builder<SavedCard>(() => ({
  id: sampleId(13, 1),
  binId: 400000,
  binRest: 4821,
  tokenId: '9000000000000004821',
  type: 'Visa',
  expirationDate: '05-2023',
  currency: 'mxn',
  country: 'mx',
  locale: 'es-mx',
  decision: 'ACCEPT',
  status: 'ACTIVE',
  ownerId: FIXTURE_SHOPKEEPER.id,
  signature: 'a1b2c3',
  typeSelection: '4b89',
  createdAt: SAVED,
  updatedAt: SAVED,
}));

export const CARD_PAYMENT = { ...card(), createdAt: new Date(SAVED), updatedAt: new Date(SAVED) };

export const getCreditCardsListFixture = builder<SavedCardsPage>(() => ({
  offset: 1,
  numberOfItems: 1,
  total: 25,
  paymentMethods: [card()],
}));

/** That card, renewed, and another. */
export const sampleSavedCards = (): SavedCard[] => [
  card({ ownerId: ROSA.id, expirationDate: '05-2029' }),
  card({
    ownerId: ROSA.id,
    expirationDate: '11-2028',
    id: sampleId(13, 2),
    binId: 510000,
    binRest: 1177,
    tokenId: '9000000000000001177',
    type: 'Mastercard',
  }),
];
