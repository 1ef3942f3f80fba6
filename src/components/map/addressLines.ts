import type { PlaceAddress } from '@/ports/places';

/** Tells the candidates of one look-up apart. */
export const nameOf = ({ street, number }: PlaceAddress) => `${street}, ${number}`;

export const surroundingsOf = ({ colonyOrNeighborhood, city, state }: PlaceAddress) =>
  [colonyOrNeighborhood, city].map((name) => name && `${name}, `).join('') + state;
