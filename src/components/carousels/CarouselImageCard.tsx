import type { ImageSource } from 'expo-image';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';

export interface CarouselImageCardProps {
  /** Its address. */
  image?: string;
  cardStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** The card can be pressed. */
  zoom?: boolean;
  onPress?: () => void;
  /** Each new value lets a picture that failed be loaded again. */
  hasRefetched?: unknown;
  setHasErrors?: (hasErrors: boolean) => void;
  /** Stands in for a picture that is missing or failed. */
  onErrorImage?: ImageSource | number | string;
  /** Without an address the card shows `onErrorImage` rather than a plain colour. */
  defaultImage?: boolean;
}

export function CarouselImageCard(_: CarouselImageCardProps) {
  return null;
}
