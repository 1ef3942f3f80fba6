import type { SavedCard } from '../src/domain/savedCards';

const card = (number: number, more: Pick<SavedCard, 'binId' | 'binRest' | 'type' | 'expirationDate'>): SavedCard => ({
  id: `ca7d0000-0000-4000-8000-${String(number).padStart(12, '0')}`,
  currency: 'mxn',
  country: 'mx',
  locale: 'es-mx',
  decision: 'ACCEPT',
  status: 'ACTIVE',
  ownerId: 'rosa',
  tokenId: `900000000000000${more.binRest}`,
  signature: 'a1b2c3',
  typeSelection: '4b89',
  createdAt: '2026-01-12T17:20:00.000Z',
  updatedAt: '2026-01-12T17:20:00.000Z',
  ...more,
});

export const sampleSavedCards = (): SavedCard[] => [
  card(1, { binId: 400000, binRest: 4821, type: 'Visa', expirationDate: '05-2029' }),
  card(2, { binId: 510000, binRest: 1177, type: 'Mastercard', expirationDate: '11-2028' }),
];
