import type { ImageSource } from 'expo-image';

/** A phone has its pictures with it. */
export const keepPicture = (_picture: ImageSource) => undefined;
