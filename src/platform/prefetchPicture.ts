import { Image } from 'expo-image';

/** Brings a picture into the cache from which it will be drawn. */
export async function prefetchPicture(address: string) {
  if (!(await Image.prefetch(address, 'memory-disk'))) throw new Error('The picture could not be loaded');
}
