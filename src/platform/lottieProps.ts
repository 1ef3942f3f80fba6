import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LottieHandle {
  play(): void;
}

export interface LottieProps {
  ref?: Ref<LottieHandle>;
  /** Animation data in the Lottie format. */
  source: object;
  autoPlay?: boolean;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  colorFilters?: { keypath: string; color: string }[];
  testID?: string;
}
