import { answering, lost, success } from '@/testing/answering';
import { PlaceAutocompleterGooglePlaces } from './PlaceAutocompleterGooglePlaces';

const part = (long_name: string, ...types: string[]) => ({ long_name, types });
const place = (street: string, number: string, lat: number) => ({
  address_components: [
    part(number, 'street_number'),
    ...(street ? [part(street, 'route')] : []),
    part('Monterrey', 'locality', 'political'),
    part('64720', 'postal_code'),
  ],
  geometry: { location: { lat, lng: -100.3 } },
});
const here = { latitude: 25.6, longitude: -100.3 };

it.each([
  { text: '1216', number: '1216', interiorNumber: '' },
  { text: '35a', number: '35', interiorNumber: 'A' },
  { text: 'Lote 35 a', number: '35', interiorNumber: ' A' },
  { text: 's/n', number: '', interiorNumber: '' },
])('reads the street number $text', async ({ text, ...read }) => {
  answering(success({ result: { address_components: place('Jazmín', text, 25.6).address_components } }));
  expect(await new PlaceAutocompleterGooglePlaces('key').getDetails('place-1')).toEqual({
    street: 'Jazmín',
    ...read,
    zipCode: '64720',
    colonyOrNeighborhood: '',
    city: 'Monterrey',
    state: '',
  });
});

it('gives each place of a position once, and none without a street', async () => {
  const results = [
    place('', '1', 25.1),
    place('Jazmín', '128', 25.2),
    place('Jazmín', '128b', 25.3),
    place('Rosal', '7', 25.2),
    place('Rosal', '7', 25.4),
  ];
  const network = answering(success({ results }));

  const markers = await new PlaceAutocompleterGooglePlaces('key').getAddressFromLocation(here);

  expect(markers.map(({ address, location }) => [address.street, location.latitude])).toEqual([
    ['Jazmín', 25.2],
    ['Rosal', 25.4],
  ]);
  expect(network.sent).toEqual(['GET /geocode/json?latlng=25.6,-100.3&key=key']);
});

it('asks for Mexican addresses, and fails where nothing can be read', async () => {
  const network = answering(success({ predictions: [] }), success('busy'), success({ results: [] }), lost);
  const places = new PlaceAutocompleterGooglePlaces('key');

  expect(await places.search('jazmín 128')).toEqual([]);
  await expect(places.getDetails('place-1')).rejects.toThrow('JSON');
  await expect(places.getLocationFromAddress('nowhere')).rejects.toThrow('No place');
  await expect(places.getAddressFromLocation(here)).rejects.toThrow('Network Error');
  expect(network.sent[0]).toBe(
    'GET /place/autocomplete/json?input=jazm%C3%ADn%20128&types=address&language=es_MX&components=country:mx&key=key',
  );
});
