import type { Address } from '../location';

/* Where an order is delivered, in three lines. A part that is missing is left out with its comma. */

const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ');

export function addressToStreetNumber({ street, number }: Partial<Address>) {
  const line = joined(street, number && `No. ${number}`);
  return line && `${line}.`;
}

export const addressToColony = ({ colonyOrNeighborhood }: Partial<Address>) =>
  colonyOrNeighborhood ? `Col ${colonyOrNeighborhood}` : '';

export const addressToZipCodeCity = ({ zipCode, city }: Partial<Address>) => joined(zipCode && `CP ${zipCode}`, city);

/** Those of the three that say something. */
export const addressToLines = (address: Partial<Address>) =>
  [addressToStreetNumber(address), addressToColony(address), addressToZipCodeCity(address)].filter(Boolean);
