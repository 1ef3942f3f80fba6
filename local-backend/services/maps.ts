import { Hono } from 'hono';
import { sampleStreets as servedStreets, SERVED_STATE, UNSERVED_STREET, type SampleStreet } from '../../samples/places';
import type { Location } from '../../src/domain/location';

interface Place {
  street: SampleStreet;
  number: number;
}

const sampleStreets = [...servedStreets, UNSERVED_STREET];

const DEGREES_PER_NUMBER = 0.00001;
const HIGHEST_NUMBER = 999;
/** In degrees, about 20 km: further away nobody knows a street. */
const REACH = 0.2;

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
const wordsOf = (text: string): string[] => plain(text).match(/[a-z]{3,}/g) ?? [];
const numberIn = (text: string) => Number(/\d+/.exec(text)?.[0] ?? 100) % (HIGHEST_NUMBER + 1);

const locationOf = ({ street, number }: Place): Location => ({
  latitude: street.start.latitude + number * DEGREES_PER_NUMBER,
  longitude: street.start.longitude,
});

const component = (name: string, ...types: string[]) => ({ long_name: name, short_name: name, types });

const componentsOf = ({ street, number }: Place) => [
  component(String(number), 'street_number'),
  component(street.name, 'route'),
  component(street.neighbourhood, 'sublocality_level_1', 'sublocality', 'political'),
  component(street.city, 'locality', 'political'),
  component(SERVED_STATE, 'administrative_area_level_1', 'political'),
  component('México', 'country', 'political'),
  component(street.zipCode, 'postal_code'),
];

const geocoded = (place: Place) => {
  const { latitude, longitude } = locationOf(place);
  return { address_components: componentsOf(place), geometry: { location: { lat: latitude, lng: longitude } } };
};

/** The three nearest addresses, the nearest first. */
function placesNear({ latitude, longitude }: Location): Place[] {
  return sampleStreets
    .map((street) => {
      const steps = Math.round((latitude - street.start.latitude) / DEGREES_PER_NUMBER);
      const place = { street, number: Math.min(Math.max(steps, 1), HIGHEST_NUMBER) };
      const at = locationOf(place);
      return { place, distance: Math.hypot(at.latitude - latitude, at.longitude - longitude) };
    })
    .filter(({ distance }) => distance < REACH)
    .sort((a, b) => a.distance - b.distance)
    .slice(0, 3)
    .map(({ place }) => place);
}

/** Every typed word has to begin a word of the street or of what surrounds it. */
function placesFor(typed: string): Place[] {
  const asked = wordsOf(typed);
  if (asked.length === 0) return [];
  return sampleStreets
    .filter((street) => {
      const known = wordsOf(`${street.name} ${street.neighbourhood} ${street.city} ${SERVED_STATE} México`);
      return asked.every((word) => known.some((one) => one.startsWith(word)));
    })
    .map((street) => ({ street, number: numberIn(typed) }));
}

/** A whole address is known by the last word of its street, or else by its postal code. */
function placesAt(address: string): Place[] {
  const words = wordsOf(address);
  const byName = sampleStreets.filter((street) => words.includes(wordsOf(street.name).at(-1)!));
  const streets = byName.length ? byName : sampleStreets.filter(({ zipCode }) => address.includes(zipCode));
  return streets.map((street) => ({ street, number: numberIn(address) }));
}

const found = (results: unknown[]) => ({ status: results.length ? 'OK' : 'ZERO_RESULTS' });

/** Places and geocoding. */
export const maps = () =>
  new Hono()
    .get('/place/autocomplete/json', (context) => {
      const predictions = placesFor(context.req.query('input') ?? '')
        .slice(0, 5)
        .map(({ street, number }) => ({
          place_id: `${sampleStreets.indexOf(street)}-${number}`,
          structured_formatting: {
            main_text: `${street.name} ${number}`,
            secondary_text: `${street.neighbourhood}, ${street.city}, ${SERVED_STATE}, México`,
          },
        }));
      return context.json({ ...found(predictions), predictions });
    })
    .get('/place/details/json', (context) => {
      const [index, number] = (context.req.query('place_id') ?? '').split('-').map(Number);
      const street = sampleStreets[index ?? -1];
      return street
        ? context.json({ status: 'OK', result: { address_components: componentsOf({ street, number: number ?? 1 }) } })
        : context.json({ status: 'NOT_FOUND' });
    })
    .get('/geocode/json', (context) => {
      const [latitude, longitude] = (context.req.query('latlng') ?? '').split(',').map(Number);
      const places =
        longitude === undefined
          ? placesAt(context.req.query('address') ?? '')
          : placesNear({ latitude: latitude!, longitude });
      const results = places.map(geocoded);
      return context.json({ ...found(results), results });
    });
