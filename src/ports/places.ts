import type { Location } from '@/domain/location';

export interface PlacePrediction {
  /** Street and number. */
  mainText: string;
  /** Neighbourhood, city, state, country. */
  secondaryText: string;
  placeId: string;
}

/** What the place service does not know is an empty text. */
export interface PlaceAddress {
  street: string;
  number: string;
  interiorNumber: string;
  zipCode: string;
  colonyOrNeighborhood: string;
  city: string;
  state: string;
}

export interface PlaceMarker {
  address: PlaceAddress;
  location: Location;
}

export interface PlaceAutocompleter {
  search(input: string): Promise<PlacePrediction[]>;
  getDetails(placeId: string): Promise<PlaceAddress>;
  getAddressFromLocation(location: Location): Promise<PlaceMarker[]>;
  getLocationFromAddress(address: string): Promise<Location>;
}
