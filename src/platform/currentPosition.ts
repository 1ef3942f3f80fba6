import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import type { Location } from '@/domain/location';

/** One exact fix, or a recent one that the phone has kept. Both times are milliseconds. */
export async function currentPosition({ timeOut, maxAge }: { timeOut: number; maxAge: number }): Promise<Location> {
  let wait: ReturnType<typeof setTimeout> | undefined;
  try {
    const recent = await getLastKnownPositionAsync({ maxAge, requiredAccuracy: 100 }).catch(() => null);
    const { coords } =
      recent ??
      (await Promise.race([
        getCurrentPositionAsync({ accuracy: Accuracy.High }),
        new Promise<never>((_, reject) => {
          wait = setTimeout(() => reject(new Error('No position in time')), timeOut);
        }),
      ]));
    return { latitude: coords.latitude, longitude: coords.longitude };
  } finally {
    clearTimeout(wait);
  }
}
