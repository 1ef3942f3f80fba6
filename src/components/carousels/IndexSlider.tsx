import type { StyleProp, ViewStyle } from 'react-native';

export interface IndexSliderProps {
  /** One mark each. */
  images: unknown[];
  currentIndex: number;
  indexSliderStyle?: StyleProp<ViewStyle>;
  /** Bars in place of dots. */
  sliderWithBarsStyle?: boolean;
  /** Over the pictures or below them. */
  sliderPosition?: 'in' | 'out';
}

export function IndexSlider(_: IndexSliderProps) {
  return null;
}
