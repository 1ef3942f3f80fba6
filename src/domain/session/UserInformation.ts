import type { Address, Location } from '../location';
import { isValidated, type BusinessCategory, type ValidationStatus } from '../shop';
import type { WeekDay } from '../weekDay';

export interface UserInformationShop {
  id: string;
  /** The shop's name. */
  label: string;
  /** The shop's id, for pickers. */
  value: string;
  validationStatus: ValidationStatus;
  /** Absent when the server does not tell it. */
  address?: Address;
  position: Location;
  netsuiteExternalId: string;
  deliveryDay: WeekDay;
  businessCategory: BusinessCategory;
}

/** What the server does not know is an empty text. */
export interface Profile {
  fullName: string;
  name: string;
  fatherLastName: string;
  motherLastName: string;
  birthDate: string;
  imageUrl: string;
}

/** The signed-in shop keeper. The application works with the first shop. */
export interface UserInformation {
  company: { shops: UserInformationShop[] };
  profile: Profile;
  /** Absent when the server does not tell it. */
  registrationDate?: Date;
  email: string;
  phoneNumber: string;
  /** The client number of the first shop in the back office. */
  shopNetsuiteId?: string;
  /** The shop keeper's id at the card-business service. */
  shopkeeperId?: string;
  rfc?: string;
  postalCode?: string;
  taxRegimeId?: string;
  /** Whether the shop keeper declared to be the real recipient of the card income; the server spells it so. */
  checkRecipentResources?: boolean;
}

/** What the back office knows of a client number, before its owner has an account. */
export interface NetsuiteExternalIdInfo {
  company: { shops: Pick<UserInformationShop, 'label' | 'value' | 'validationStatus' | 'address'>[] };
  profile: { fullName: string };
  registrationDate?: Date;
}

export const UserInformationShop = {
  isValidated: (shop?: UserInformationShop) => isValidated(shop?.validationStatus),
  getAddress: (shop?: UserInformationShop) => shop?.address,
  getShopName: (shop?: UserInformationShop) => shop?.label,
  getDeliveryDay: (shop?: UserInformationShop) => shop?.deliveryDay,
  getShopCity: (shop?: UserInformationShop) => shop?.address?.city,
};

const getShop = <Shop>(user?: { company: { shops: Shop[] } }) => user?.company.shops[0];

/** All of them tell about the first shop. */
export const UserInformation = {
  getShop,
  isValidated: (user?: UserInformation) => UserInformationShop.isValidated(getShop(user)),
  getAddress: (user?: UserInformation) => UserInformationShop.getAddress(getShop(user)),
  getShopName: (user?: UserInformation) => UserInformationShop.getShopName(getShop(user)),
  getDeliveryDay: (user?: UserInformation) => UserInformationShop.getDeliveryDay(getShop(user)),
  getShopCity: (user?: UserInformation) => UserInformationShop.getShopCity(getShop(user)),
};

/** The rows of the personal-data page, in order; each names the field's label and its place in the record. */
export const PersonalInformationField = {
  NAME: 'name',
  FATHER_LAST_NAME: 'fatherLastName',
  MOTHER_LAST_NAME: 'motherLastName',
  BIRTHDATE: 'birthDate',
  EMAIL: 'email',
  PHONE_NUMBER: 'phoneNumber',
} as const;
export type PersonalInformationField = (typeof PersonalInformationField)[keyof typeof PersonalInformationField];
