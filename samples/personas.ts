import type { UserInformation } from '../src/domain/session/UserInformation';
import type { UserRole } from '../src/domain/session/UserRole';
import { sampleAccounts } from './accounts';
import { sampleId } from './ids';
import { base64, samplePicture } from './pictures';
import { FIXTURE_PLACE_MONTERREY } from './places';

/* Who is signed in to the component catalogue: Rosa, the first account of the local back end. */

export const ROSA = sampleAccounts()[0]!;

const [id, secondId, shopId] = [sampleId(11, 1), sampleId(11, 2), sampleId(11, 3)];

const base64url = (part: object) =>
  base64(JSON.stringify(part)).replace(/\+/g, '-').replace(/\//g, '_').replace(/=/g, '');

/** The signature only fills it up: no server takes it. */
const token = (alg: string, length: number, role: UserRole, sub = id) =>
  `${base64url({ alg, typ: 'JWT' })}.${base64url({ role, sub })}.`.padEnd(length, 'A');

export const Tokens: Record<UserRole, string> = {
  LOGIN_ALLOWED: token('HS256', 233, 'LOGIN_ALLOWED'),
  REGISTER_ALLOWED: token('HS256', 205, 'REGISTER_ALLOWED'),
  SHOPKEEPER: token('RS256', 835, 'SHOPKEEPER'),
  SHOPKEEPER_DEMO: token('HS256', 221, 'SHOPKEEPER_DEMO'),
};

export const FIXTURE_SHOPKEEPER = {
  id,
  jwt: Tokens.SHOPKEEPER,
  registerJWT: Tokens.REGISTER_ALLOWED,
  loginJWT: Tokens.LOGIN_ALLOWED,
  email: ROSA.email,
  otp: '',
  phoneNumber: ROSA.phoneNumber,
  maskedPhoneNumber: ROSA.phoneNumber.replace(/(..)(....)/, '$1 $2 '),
  accessCodeRegister: '7391',
  accessCodeLogin: '8062',
  /** Pesos in the ledger of the cash sales. */
  balance: 1000,
  locationId: ROSA.locationId,
};

export const FIXTURE_SECOND_SHOPKEEPER = {
  id: secondId,
  jwt: token('HS256', 215, 'SHOPKEEPER', secondId),
  email: 'pilar@example.com',
};

const { name, fatherLastName, motherLastName } = ROSA;
const { address, location } = FIXTURE_PLACE_MONTERREY;

export const FIXTURE_USER: UserInformation = {
  email: ROSA.email,
  phoneNumber: `+52${ROSA.phoneNumber}`,
  registrationDate: new Date('2021-05-29T22:49:32.333Z'),
  profile: {
    fullName: `${name} ${fatherLastName} ${motherLastName}`,
    name,
    fatherLastName,
    motherLastName,
    birthDate: '14/03/1979',
    imageUrl: samplePicture(name),
  },
  company: {
    shops: [
      {
        id: shopId,
        value: shopId,
        label: 'Tienda Fundidores',
        validationStatus: 'VALIDATED',
        address: { ...address, delegation: '' },
        position: location,
        deliveryDay: 'TUESDAY',
        businessCategory: 'GROCERY_STORE_AND_MISCELLANEOUS',
        netsuiteExternalId: ROSA.shop!.netsuiteExternalId,
      },
    ],
  },
  shopkeeperId: shopId,
  shopNetsuiteId: ROSA.shop!.netsuiteId,
  rfc: '',
  postalCode: '',
  taxRegimeId: '',
  checkRecipentResources: false,
};

export const FIXTURE_USER_EMPTY: UserInformation = {
  ...FIXTURE_USER,
  email: '',
  profile: { ...FIXTURE_USER.profile, name: '', fatherLastName: '', motherLastName: '', birthDate: '' },
};
