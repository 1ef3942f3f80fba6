import type { Address, Location } from '../src/domain/location';
import type { UserRole } from '../src/domain/session/UserRole';
import type { BusinessCategory, ValidationStatus } from '../src/domain/shop';
import type { WeekDay } from '../src/domain/weekDay';

interface SampleShop {
  id: string;
  name: string;
  validationStatus: ValidationStatus;
  address: Address;
  position: Location;
  netsuiteId: string;
  /** The client number that the shop keeper knows. */
  netsuiteExternalId: string;
  deliveryDay: WeekDay;
  businessCategory: BusinessCategory;
}

export interface Account {
  id: string;
  /** Ten digits. */
  phoneNumber: string;
  /** The one-time code that this account is always sent. */
  accessCode: string;
  role: Extract<UserRole, 'SHOPKEEPER' | 'SHOPKEEPER_DEMO'>;
  /** The account was given up and can be brought back. */
  disabled?: boolean;
  name: string;
  fatherLastName: string;
  motherLastName: string;
  birthDate: string;
  email: string;
  /** The warehouse whose stock and prices apply. */
  locationId: string;
  registrationDate: string;
  /** What the last invoice was issued to. */
  fiscalData?: Record<string, unknown>;
  /** What the shop keeper told to become a card merchant. */
  taxData?: { rfc: string; postalCode: string; taxRegimeId: string; checkRecipentResources: boolean };
  /** Nothing until the shop has been registered. */
  shop?: SampleShop;
  /** What is special about it, for those who try the application. */
  note: string;
}

export const SAMPLE_LOCATION_ID = '14';
/** A warehouse with other prices, offers and stock. */
export const SECOND_LOCATION_ID = '28';

const address: Address = {
  street: 'Calle Jazmín',
  number: '128',
  interiorNumber: '',
  zipCode: '64720',
  colonyOrNeighborhood: 'Las Brisas',
  city: 'Monterrey',
  delegation: 'Monterrey',
  state: 'Nuevo León',
};

const shop = (id: string, name: string, more: Partial<SampleShop> = {}): SampleShop => ({
  id: `shop-${id}`,
  name,
  validationStatus: 'VALIDATED',
  address,
  position: { latitude: 25.6457, longitude: -100.3095 },
  netsuiteId: `20${id}`,
  netsuiteExternalId: `MTY${id}`,
  deliveryDay: 'THURSDAY',
  businessCategory: 'GROCERY_STORE_AND_MISCELLANEOUS',
  ...more,
});

/** A client of the back office that has no account yet: whoever registers this shop may name it. */
export const sampleClient = shop('2001', 'Abarrotes La Esquina', { validationStatus: 'WAITING_FOR_APPROVAL' });

const account = (more: Pick<Account, 'id' | 'phoneNumber' | 'accessCode' | 'note'> & Partial<Account>): Account => ({
  role: 'SHOPKEEPER',
  name: 'Rosa',
  fatherLastName: 'Treviño',
  motherLastName: 'Garza',
  birthDate: '1979-03-14T00:00:00.000Z',
  email: `${more.id}@example.com`,
  locationId: SAMPLE_LOCATION_ID,
  registrationDate: '2021-05-10T16:00:00.000Z',
  ...more,
});

/** Whoever registers here starts with nothing but a phone number. */
export const newAccount = (id: string, phoneNumber: string, now: Date) =>
  account({
    id,
    phoneNumber,
    accessCode: '1234',
    role: 'SHOPKEEPER_DEMO',
    name: '',
    fatherLastName: '',
    motherLastName: '',
    birthDate: '',
    email: '',
    registrationDate: now.toISOString(),
    note: 'registered since the start',
  });

/** Shops in every state, new at each call. Any other phone number belongs to nobody: it registers a new shop. */
export const sampleAccounts = (): Account[] => [
  account({
    id: 'rosa',
    phoneNumber: '8112345678',
    accessCode: '1234',
    shop: shop('1001', 'Abarrotes Rosita'),
    fiscalData: { name: 'Rosa Treviño Garza', rfc: 'TEGR790314AB1', type: 'PHYSICAL_PERSON', usage: 'G01' },
    note: 'a shop that has been buying for years',
  }),
  account({
    id: 'julian',
    phoneNumber: '8112345679',
    accessCode: '1234',
    role: 'SHOPKEEPER_DEMO',
    name: 'Julián',
    shop: shop('1002', 'Miscelánea El Roble', { validationStatus: 'WAITING_FOR_APPROVAL' }),
    note: 'a new shop that waits for approval',
  }),
  account({
    id: 'carmen',
    phoneNumber: '8112345680',
    accessCode: '1234',
    role: 'SHOPKEEPER_DEMO',
    name: 'Carmen',
    note: 'signed up, but has not registered the shop',
  }),
  account({
    id: 'mateo',
    phoneNumber: '8112345681',
    accessCode: '1234',
    name: 'Mateo',
    disabled: true,
    shop: shop('1004', 'Dulcería Mateo', { businessCategory: 'CANDY_STORE_AND_RAW_MATERIALS' }),
    note: 'a disabled account that can come back',
  }),
  account({
    id: 'elena',
    phoneNumber: '8112345682',
    accessCode: '1234',
    name: 'Elena',
    shop: shop('1005', 'Cremería Elena', { businessCategory: 'CREAMERY' }),
    note: 'has not activated the service account; Giro offers a credit',
  }),
  account({
    id: 'tomas',
    phoneNumber: '8112345683',
    accessCode: '1234',
    name: 'Tomás',
    shop: shop('1006', 'Minisúper Tomás', { businessCategory: 'MINI_SUPERMARKET' }),
    note: 'owes on a Propaga credit; little is left in the service account',
  }),
  account({
    id: 'pilar',
    phoneNumber: '8112345684',
    accessCode: '1234',
    name: 'Pilar',
    shop: shop('1007', 'Abarrotes Pilar'),
    note: 'Propaga offers a credit',
  }),
  account({
    id: 'lucia',
    phoneNumber: '8112345671',
    accessCode: '1234',
    name: 'Lucía',
    shop: shop('1021', 'Tiendita Lucía'),
    note: 'Propaga offers a credit, on the other welcome page',
  }),
  account({
    id: 'hugo',
    phoneNumber: '8112345672',
    accessCode: '1234',
    name: 'Hugo',
    shop: shop('1022', 'Abarrotes Hugo'),
    note: 'Giro offers a credit and knows nothing of him yet',
  }),
  account({
    id: 'irene',
    phoneNumber: '8112345673',
    accessCode: '1234',
    name: 'Irene',
    shop: shop('1023', 'Miscelánea Irene'),
    note: 'Giro offers a credit and has her RFC',
  }),
  account({
    id: 'ramiro',
    phoneNumber: '8112345685',
    accessCode: '1234',
    role: 'SHOPKEEPER_DEMO',
    name: 'Ramiro',
    shop: shop('1008', 'Depósito Don Ramiro', { validationStatus: 'REJECTED', businessCategory: 'BEER_SELLING' }),
    note: 'a shop that was not approved',
  }),
  account({
    id: 'nora',
    phoneNumber: '8112345670',
    accessCode: '1234',
    name: 'Nora',
    shop: shop('1020', 'Miscelánea Nora'),
    note: 'has a delivery to rate',
  }),
  account({
    id: 'lupita',
    phoneNumber: '8112345686',
    accessCode: '1234',
    name: 'Lupita',
    locationId: SECOND_LOCATION_ID,
    shop: shop('1009', 'Tiendita Lupita', {
      address: {
        ...address,
        zipCode: '72000',
        colonyOrNeighborhood: 'Centro',
        city: 'Puebla',
        delegation: 'Puebla',
        state: 'Puebla',
      },
      position: { latitude: 19.0433, longitude: -98.1981 },
      deliveryDay: 'TUESDAY',
    }),
    note: 'buys at the warehouse of Puebla, with other prices and offers',
  }),
];
