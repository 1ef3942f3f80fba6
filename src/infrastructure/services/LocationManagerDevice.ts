import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
  type LocationPermissionResponse,
} from 'expo-location';
import type { LocationManager, LocationResult, PermissionResult } from '@/ports/device';

const TIME_OUT = 30_000;
const OLDEST_FIX = 60_000;

/** The position is only asked for while the application is in use. */
export class LocationManagerDevice implements LocationManager {
  async getCurrentPositionLocation(): Promise<LocationResult> {
    let wait: ReturnType<typeof setTimeout> | undefined;
    try {
      const recent = await getLastKnownPositionAsync({ maxAge: OLDEST_FIX, requiredAccuracy: 100 }).catch(() => null);
      const { coords } =
        recent ??
        (await Promise.race([
          getCurrentPositionAsync({ accuracy: Accuracy.High }),
          new Promise<never>((_, reject) => {
            wait = setTimeout(() => reject(new Error('No position in time')), TIME_OUT);
          }),
        ]));
      return { success: true, location: { latitude: coords.latitude, longitude: coords.longitude } };
    } catch (error) {
      return { success: false, error };
    } finally {
      clearTimeout(wait);
    }
  }

  requestPermissions = () => this.answer(requestForegroundPermissionsAsync());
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
