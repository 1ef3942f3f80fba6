import { DEFAULT_LOCATION } from '../src/config/constants';
import type { ZipCodeInformation } from '../src/domain/configuration/marketplace';
import type { Location } from '../src/domain/location';
import type { AddressDTO } from '../src/domain/session/account';
import type { PlaceAddress, PlaceMarker, PlacePrediction } from '../src/ports/places';
import { builder } from './builder';

export interface SampleStreet {
  name: string;
  neighbourhood: string;
  city: string;
  zipCode: string;
  /** Where number 0 would stand; the numbers go north. */
  start: Location;
}

const MONTERREY = 'Monterrey';
const GUADALUPE = 'Guadalupe';
const SAN_NICOLAS = 'San Nicolás de los Garza';
const SAN_PEDRO = 'San Pedro Garza García';
const APODACA = 'Apodaca';
const SANTA_CATARINA = 'Santa Catarina';

/** Postal code, municipality, neighbourhoods, and streets of the first neighbourhood. */
const served: [string, string, string[], string[]][] = [
  ['64000', MONTERREY, ['Monterrey Centro'], ['Calle Faroles', 'Calle del Molino']],
  ['64010', MONTERREY, ['Sarabia', 'Industrial'], ['Calle Tejedores', 'Calle Herreros']],
  ['64102', MONTERREY, ['Valle de Santa Lucía', 'Nueva Madero'], ['Calle Manantial', 'Calle Acequia']],
  ['64720', MONTERREY, ['Las Brisas', 'Jardines de las Brisas'], ['Calle Jazmín', 'Calle Bugambilia']],
  ['64460', MONTERREY, ['Mitras Norte', 'Hogares Ferrocarrileros'], ['Calle Durmientes', 'Calle Andén']],
  ['64570', MONTERREY, ['Obrerista', 'Acero'], ['Calle Fundidores', 'Calle Yunque']],
  ['64700', MONTERREY, ['Roma', 'México'], ['Calle Alondra', 'Calle Calandria']],
  ['64830', MONTERREY, ['Ladrillera', 'Valle del Mirador'], ['Calle Ladrilleros', 'Calle Mirador']],
  ['64920', MONTERREY, ['Del Paseo Residencial', 'Contry'], ['Paseo de las Jacarandas', 'Paseo del Nogal']],
  ['64988', MONTERREY, ['El Uro', 'Los Cristales'], ['Camino al Manzanal', 'Camino de la Noria']],
  ['67100', GUADALUPE, ['Guadalupe Centro', 'Paraíso'], ['Calle Capulín', 'Calle Granada']],
  ['67110', GUADALUPE, ['Libertad', 'Valles de Guadalupe'], ['Calle Zarzamora', 'Calle Membrillo']],
  ['67140', GUADALUPE, ['Linda Vista', 'Camino Real'], ['Calle Arriero', 'Calle Posta']],
  ['67180', GUADALUPE, ['Valle Soleado', 'Nuevo San Rafael'], ['Calle Girasol', 'Calle Amapola']],
  ['66400', SAN_NICOLAS, ['San Nicolás Centro', 'Futuro Nogalar'], ['Calle Nogaleda', 'Calle Zapateros']],
  ['66420', SAN_NICOLAS, ['Anáhuac', 'Cuauhtémoc'], ['Calle Cenzontle', 'Calle Colibrí']],
  ['66450', SAN_NICOLAS, ['Hacienda Los Morales', 'Las Puentes'], ['Calle Rancherías', 'Calle Troje']],
  ['66200', SAN_PEDRO, ['San Pedro Garza García Centro'], ['Calle Limonero', 'Calle Tamarindo']],
  ['66220', SAN_PEDRO, ['Del Valle', 'Fuentes del Valle'], ['Calle Río Claro', 'Calle Fuente Alta']],
  ['66600', APODACA, ['Apodaca Centro', 'Pueblo Nuevo'], ['Calle Carreteros', 'Calle Labradores']],
  ['66350', SANTA_CATARINA, ['Santa Catarina Centro', 'La Huasteca'], ['Calle Peñascos', 'Calle Cañón Verde']],
];

/** Elsewhere in the country, where no shop is served. */
const elsewhere: [string, string, string, string[]][] = [
  ['06700', 'Cuauhtémoc', 'Ciudad de México', ['Roma Norte']],
  ['03100', 'Benito Juárez', 'Ciudad de México', ['Del Valle Centro', 'Insurgentes San Borja']],
  ['44100', 'Guadalajara', 'Jalisco', ['Guadalajara Centro']],
  ['25000', 'Saltillo', 'Coahuila de Zaragoza', ['Saltillo Zona Centro']],
  ['72000', 'Puebla', 'Puebla', ['Centro']],
  ['97000', 'Mérida', 'Yucatán', ['Mérida Centro']],
];

export const SERVED_STATE = 'Nuevo León';

export const sampleZipCodes: ZipCodeInformation[] = [
  ...served.map(([zipCode, municipality, settlementNames]) => ({
    zipCode,
    municipality,
    stateName: SERVED_STATE,
    settlementNames,
  })),
  ...elsewhere.map(([zipCode, municipality, stateName, settlementNames]) => ({
    zipCode,
    municipality,
    stateName,
    settlementNames,
  })),
];

/** Invented streets, laid out as a grid over the city: six postal codes to a row. */
export const sampleStreets: SampleStreet[] = served.flatMap(([zipCode, city, [neighbourhood], names], index) =>
  names.map((name, place) => ({
    name,
    neighbourhood: neighbourhood!,
    city,
    zipCode,
    start: {
      latitude: 25.64442 + Math.floor(index / 6) * 0.02,
      longitude: -100.3995 + (index % 6) * 0.03 + place * 0.01,
    },
  })),
);

/** Out of town, with a postal code to which nothing is delivered. */
export const UNSERVED_STREET: SampleStreet = {
  name: 'Brecha del Desierto',
  neighbourhood: 'El Huizache',
  city: 'Mina',
  zipCode: '99990',
  start: { latitude: 26.2, longitude: -100.7 },
};

type FoundPlace = PlacePrediction & { query: string; address: PlaceAddress };

const CDMX = 'Ciudad de México';

export const FIXTURE_PLACE_CDMX: FoundPlace = {
  placeId: 'ChIJejemploCalleGardenias45',
  query: 'Gardenias 45',
  mainText: 'Calle Gardenias 45',
  secondaryText: `Roma Norte, ${CDMX}, CDMX, México`,
  address: {
    street: 'Calle Gardenias',
    number: '45',
    interiorNumber: 'A',
    zipCode: '06700',
    colonyOrNeighborhood: 'Roma Norte',
    city: CDMX,
    state: CDMX,
  },
};

export const FIXTURE_PLACE_MONTERREY: FoundPlace & PlaceMarker = {
  placeId: 'ChIJejemploCalleFundidores210',
  query: 'Fundidores 210, 64490',
  mainText: 'Calle Fundidores 210',
  secondaryText: `Obrerista, 64490 ${MONTERREY}, ${SERVED_STATE}, México`,
  address: {
    street: 'Calle Fundidores',
    number: '210',
    interiorNumber: '',
    zipCode: '64570',
    colonyOrNeighborhood: 'Obrerista',
    city: MONTERREY,
    state: SERVED_STATE,
  },
  location: DEFAULT_LOCATION,
};

export const FIXTURE_PLACE_MONTERREY_MARKER: PlaceMarker = {
  location: FIXTURE_PLACE_MONTERREY.location,
  address: FIXTURE_PLACE_MONTERREY.address,
};

export const createAddressDTOFixture = builder<AddressDTO>(() => ({
  street: 'Calle Talabarteros',
  number: '18',
  interiorNumber: '',
  zipCode: '06060',
  colonyOrNeighborhood: 'Centro',
  city: CDMX,
  delegation: CDMX,
  state: CDMX,
  latitude: 19.4301,
  longitude: -99.1297,
  searchAddress: '',
}));
