import type { Address } from '@/domain/location';

export const FullAddressLogic = {
  /** An empty part keeps its separators. */
  getFullAddressFormatted: ({ colonyOrNeighborhood, street, number, city, state }: Address) =>
    [colonyOrNeighborhood, street, number, city, state].join(', '),
};
