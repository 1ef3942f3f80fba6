import { settings } from '@/config/settings';
import type { Location } from '@/domain/location';
import type { PlaceAddress, PlaceAutocompleter, PlaceMarker, PlacePrediction } from '@/ports/places';
import { Http } from '../http/Http';
import { path, type Path } from '../http/path';

export const AddressComponentType = {
  STREET_NUMBER: 'street_number',
  ROUTE: 'route',
  POSTAL_CODE: 'postal_code',
  SUB_LOCALITY_LEVEL_1: 'sublocality_level_1',
  LOCALITY: 'locality',
  COUNTRY: 'country',
  ADMINISTRATIVE_AREA_LEVEL_1: 'administrative_area_level_1',
} as const;
type AddressComponentType = (typeof AddressComponentType)[keyof typeof AddressComponentType];

interface AddressComponent {
  types: string[];
  long_name?: string;
}

interface Geocoded {
  address_components: AddressComponent[];
  geometry: { location: { lat: number; lng: number } };
}

/** "35a" is number 35, interior number A. */
export function parseStreetNumber(text: string) {
  const [, number = '', interiorNumber = ''] = /(\d+)(.*)$/s.exec(text) ?? [];
  return { number, interiorNumber: interiorNumber.toUpperCase() };
}

export function addressComponentsToAddress(components: AddressComponent[]): PlaceAddress {
  const longName = (type: AddressComponentType) =>
    components.find(({ types }) => types.includes(type))?.long_name ?? '';
  return {
    street: longName('route'),
    ...parseStreetNumber(longName('street_number')),
    zipCode: longName('postal_code'),
    colonyOrNeighborhood: longName('sublocality_level_1'),
    city: longName('locality'),
    state: longName('administrative_area_level_1'),
  };
}

const toLocation = ({ geometry: { location } }: Geocoded): Location => ({
  latitude: location.lat,
  longitude: location.lng,
});

const isSamePlace = (a: PlaceMarker, b: PlaceMarker) =>
  (a.location.latitude === b.location.latitude && a.location.longitude === b.location.longitude) ||
  (a.address.street === b.address.street && a.address.number === b.address.number);

export class PlaceAutocompleterGooglePlaces implements PlaceAutocompleter {
  private readonly http = new Http(settings.GOOGLE_MAPS_URL, { raw: true });

  constructor(private readonly apiKey = settings.GOOGLE_PLACES_API_KEY_ANDROID) {}

  async search(input: string): Promise<PlacePrediction[]> {
    const { predictions } = await this.query<{
      predictions: { place_id: string; structured_formatting: { main_text: string; secondary_text?: string } }[];
    }>(path`/place/autocomplete/json`, { input, types: 'address', language: 'es_MX', components: 'country:mx' });
    return predictions.map(({ place_id, structured_formatting }) => ({
      mainText: structured_formatting.main_text,
      secondaryText: structured_formatting.secondary_text ?? '',
      placeId: place_id,
    }));
  }

  async getDetails(placeId: string) {
    const { result } = await this.query<{ result?: Partial<Geocoded> }>(path`/place/details/json`, {
      place_id: placeId,
      fields: 'address_components',
    });
    return addressComponentsToAddress(result?.address_components ?? []);
  }

  /** Places with a street, each once. */
  async getAddressFromLocation({ latitude, longitude }: Location): Promise<PlaceMarker[]> {
    const { results } = await this.query<{ results: Geocoded[] }>(path`/geocode/json`, {
      latlng: `${latitude},${longitude}`,
    });
    return results
      .map((result) => ({
        address: addressComponentsToAddress(result.address_components),
        location: toLocation(result),
      }))
      .filter(({ address }) => address.street)
      .reduce<PlaceMarker[]>(
        (kept, place) => (kept.some((one) => isSamePlace(one, place)) ? kept : [...kept, place]),
        [],
      );
  }

  async getLocationFromAddress(address: string) {
    const { results } = await this.query<{ results: Geocoded[] }>(path`/geocode/json`, { address });
    if (!results[0]) throw new Error('No place has this address');
    return toLocation(results[0]);
  }

  /** The key is the last parameter. What the service knows stands in its answer, whatever the status. */
  private async query<Body>(address: Path, params: Record<string, string>) {
    const query = { ...params, key: this.apiKey };
    const { body } = await this.http.send<Body>('GET', address, undefined, { query, anyStatus: true });
    if (typeof body !== 'object') throw new Error('The place service gave no JSON');
    return body;
  }
}
