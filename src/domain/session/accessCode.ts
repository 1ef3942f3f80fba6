import { names } from '../names';

export const ACCESS_CODE_LENGTH = 4;

/** The channel that delivers a one-time code. */
export const ValidationType = names('SMS', 'WHATSAPP');
export type ValidationType = keyof typeof ValidationType;

export interface AccessCodeRequest {
  /** "+52", a blank, then ten digits in groups of two, four and four. */
  phoneNumber: string;
  notificationChannel: ValidationType;
}

export interface AccessCodeCheck extends AccessCodeRequest {
  accessCode: string;
}
