import {
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  type LocationPermissionResponse,
} from 'expo-location';
import { currentPosition } from '@/platform/currentPosition';
import type { LocationManager, LocationResult, PermissionResult } from '@/ports/device';

const TIME_OUT = 30_000;
const OLDEST_FIX = 60_000;

/** The position is only asked for while the application is in use. */
export class LocationManagerDevice implements LocationManager {
  async getCurrentPositionLocation(): Promise<LocationResult> {
    try {
      return { success: true, location: await currentPosition({ timeOut: TIME_OUT, maxAge: OLDEST_FIX }) };
    } catch (error) {
      return { success: false, error };
    }
  }

  async requestPermissions(): Promise<PermissionResult> {
    // Of Android's approximate position nobody tells whether the phone still asks for the exact one.
    const couldAsk = await getForegroundPermissionsAsync().then(
      ({ canAskAgain, android }) => canAskAgain && android?.accuracy !== 'coarse',
      () => true,
    );
    const answer = await this.answer(requestForegroundPermissionsAsync());
    return answer.success || couldAsk ? answer : { success: false, error: 'blocked' };
  }

  getPermissions = () => this.answer(getForegroundPermissionsAsync());

  isValidPermission = (status: string) => status === 'granted' || status === 'limited';

  private async answer(asked: Promise<LocationPermissionResponse>): Promise<PermissionResult> {
    // Android's approximate position is kilometres off: no shop is found by it.
    const status = await asked.then(
      ({ status, android }) => (android?.accuracy === 'coarse' ? 'denied' : status),
      String,
    );
    return this.isValidPermission(status) ? { success: true } : { success: false, error: status };
  }
}
