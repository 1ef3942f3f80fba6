import type { Location } from '../location';

export interface MrPrestaApplicant {
  name: string;
  middleName?: string;
  fathersLastName: string;
  mothersLastName: string;
  gender: 'male' | 'female';
  firstEmail: string;
  secondEmail: string;
}

export interface MrPrestaIdentity {
  birthPlace: string;
  nationality: 'mexico';
  /** "1979-03-14" */
  birthDate: string;
  /** The first ten characters. */
  rfc: string;
  /** The last three, the homoclave. */
  rfcPassword: string;
}

export interface MrPrestaAddress extends Location {
  street: string;
  number: string;
  interiorNumber: string;
  zipCode: string;
  colonyOrNeighborhood: string;
  city: string;
  state: string;
}

export interface MrPrestaBureauAnswers {
  giveBureauInformation: boolean;
  hadMortgage: boolean;
  carCreditRecently: boolean;
  haveCreditCard: boolean;
  lastFourDigits?: string;
}

/** What the four forms collect. No service takes it. */
export type MrPrestaApplication = MrPrestaApplicant & MrPrestaIdentity & MrPrestaAddress & MrPrestaBureauAnswers;

interface Photo {
  /** Of the file that the camera wrote. */
  uri: string;
}

export interface MrPrestaPhotos {
  faceImagePreview?: Photo;
  cardImagePreview?: [front: Photo, back: Photo];
  invoiceImagePreview?: Photo;
}
