/*
 * Replaces device features with predictable answers: location, mail, contact links, storage and
 * identifiers. Most members have fixed results, while StorageFake and RandomFake hold state per
 * instance, so two instances never see each other's values.
 */
import type { AsyncStorage, ContactManager, EmailManager, LocationManager, Random, Storage } from '@/ports/device';
import { FIXTURE_PLACE_MONTERREY } from '../../../samples/places';
import { answerNothing } from './nothing';

export class LocationManagerFake implements LocationManager {
  /**
   * The const assertion keeps success typed as the literal true instead of widening it to boolean.
   */
  getCurrentPositionLocation = async () => ({ success: true, location: FIXTURE_PLACE_MONTERREY.location }) as const;
  requestPermissions = async () => ({ success: true }) as const;
  /**
   * Shares the function above, so asking for and reading permissions agree; it must stay below it,
   * as fields initialise in order.
   */
  getPermissions = this.requestPermissions;
  isValidPermission = () => true;
}

export class EmailManagerFake implements EmailManager {
  openMailToTolvek = answerNothing;
}

export class ContactManagerFake implements ContactManager {
  openPhone = answerNothing;
  openInstagram = answerNothing;
  openWhatsapp = answerNothing;
  openFacebook = answerNothing;
  openMessenger = answerNothing;
  openPrivacyPolicy = answerNothing;
  openTermsConditions = answerNothing;
}

export class StorageFake implements Storage {
  private readonly values = new Map<string, string>();

  /**
   * The || turns both a missing key and a stored empty text into null.
   */
  get = async (key: string) => this.values.get(key) || null;
  /**
   * The void drops the Map that set returns, so the promise resolves to undefined.
   */
  set = async (key: string, value: string) => void this.values.set(key, value);
  delete = async (key: string) => void this.values.delete(key);
}

export class AsyncStorageFake implements AsyncStorage {
  getItem = async () => '';
  setItem = answerNothing;
}

export class RandomFake implements Random {
  /**
   * Builds six identifiers, one per digit, in 8-4-4-4-12 groups: '5' gives
   * 55555555-5555-5555-5555-555555555555.
   */
  private readonly left = [...'012345'].map((digit) => [8, 4, 4, 4, 12].map((size) => digit.repeat(size)).join('-'));

  uuid() {
    // pop takes from the end, so the digits are handed out from 5 down to 0; once the list is
    // empty it yields undefined and the next line throws.
    const id = this.left.pop();
    if (!id) throw new Error('Ran out of uuids in the fake implementation');
    return id;
  }
}
