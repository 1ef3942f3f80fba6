import type { ValidationType } from '../session/accessCode';
import type { Gender, MaritalStatus, Nationality, OriginCountry } from './vocabulary';

export interface GiroAddress {
  country: string;
  extNumber: string;
  intNumber: string;
  municipality: string;
  neighborhood: string;
  state: string;
  street: string;
  town: string;
  zipCode: string;
}

/** The applicant. */
export interface GiroProspect {
  firstName: string;
  middleName: string;
  firstLastName: string;
  secondLastName: string;
  gender: Gender;
  originCountry: OriginCountry;
  nationality: Nationality;
  occupation: string;
  maritalStatus: MaritalStatus;
  rfc: string;
  /** Milliseconds since 1970. */
  birthdate: number;
  contact: { phone?: string; email?: string };
  address: GiroAddress;
}

/** What the lender keeps of an application; the last five are its own. */
export interface GiroOnboarding {
  netsuiteId: string;
  /** Empty until the applicant has told something. */
  prospect: Partial<GiroProspect>;
  extraData: { referencias: unknown[] };
  salesRotation: number;
  shopAntique: number;
  tolvekShopAntique: number;
  tolvekWeeklyPurchases: number;
}

export interface GiroPersonalInformation {
  onboarding: GiroOnboarding;
}

/** Parts that are left out stay as they are. */
export type GiroOnboardingChange = Partial<GiroOnboarding>;

export interface GiroOtpRequest {
  phoneNumber: string;
  notificationChannel: ValidationType;
}

export interface GiroOtpVerification extends GiroOtpRequest {
  otp: string;
}

export interface GiroMessage {
  message: string;
}
