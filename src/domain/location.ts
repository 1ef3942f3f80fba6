/** In decimal degrees. */
export interface Location {
  latitude: number;
  longitude: number;
}

export interface Address {
  street: string;
  number: string;
  interiorNumber?: string;
  zipCode: string;
  colonyOrNeighborhood: string;
  city: string;
  /** The municipality. */
  delegation?: string;
  state: string;
}

/** A registration names the municipality, but no city. */
export const withCity = (address: Address): Address => ({ ...address, city: address.city || address.delegation || '' });

/** An address and its place on a map. */
export interface AddressMarker {
  address: Omit<Address, 'delegation'>;
  location: Location;
}
