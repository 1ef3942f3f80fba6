import type { Address, Location } from '../location';
import type { Profile } from './UserInformation';

/** Only the given fields are changed; the date of birth goes out as month/day/year. */
export type PersonalInformationChange = Partial<Omit<Profile, 'imageUrl'> & { email: string }>;

/** A shop's address in the back end's form. */
export interface AddressDTO extends Address, Location {
  /** What helps to find the door. */
  searchAddress: string;
}

export interface EmailVerification {
  hasBeenVerified: boolean;
  email?: string;
}
