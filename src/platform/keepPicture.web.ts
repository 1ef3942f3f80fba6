import { Asset } from 'expo-asset';
import type { ImageSource } from 'expo-image';

const kept = new Map<ImageSource, HTMLImageElement>();

/** Fetches a picture now that is to be drawn when there is no connection. */
export function keepPicture(picture: ImageSource) {
  kept.set(picture, Object.assign(new Image(), { src: Asset.fromModule(picture as number).uri }));
}
