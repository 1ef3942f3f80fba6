import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../tokens/colors';
import { PageControl } from './PageControl';

export interface IndexSliderProps {
  /** One mark each. */
  images: unknown[];
  currentIndex: number;
  indexSliderStyle?: StyleProp<ViewStyle>;
  /** Bars in place of dots. */
  sliderWithBarsStyle?: boolean;
  /** Over the pictures or below them. */
  sliderPosition?: 'in' | 'out';
  /** Lets the keyboard and screen readers change the page. */
  onSelect?: (index: number) => void;
}

const SIZE = 8;

/** Marks the current one of several pictures. */
export function IndexSlider({
  images,
  currentIndex,
  indexSliderStyle,
  sliderWithBarsStyle = false,
  sliderPosition = 'in',
  onSelect,
}: IndexSliderProps) {
  const kind = sliderWithBarsStyle ? (sliderPosition === 'in' ? looks.barIn : looks.barOut) : looks.dot;
  return (
    <PageControl
      count={images.length}
      currentIndex={currentIndex}
      onSelect={onSelect}
      style={[
        styles.row,
        { width: 2 * SIZE * images.length - SIZE, justifyContent: images.length > 1 ? 'space-between' : 'center' },
        indexSliderStyle,
      ]}
    >
      {images.map((_, index) => (
        <View key={index} style={[kind.mark, index === currentIndex && kind.current]} />
      ))}
    </PageControl>
  );
}

const bar = { width: 12, height: 2, borderRadius: 16, opacity: 0.5 };

const looks = {
  dot: StyleSheet.create({
    mark: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: COLORS.SURFACE[500] },
    current: { backgroundColor: COLORS.PRIMARY[500] },
  }),
  barIn: StyleSheet.create({ mark: { ...bar, backgroundColor: COLORS.SURFACE[100] }, current: { opacity: 1 } }),
  barOut: StyleSheet.create({
    mark: { ...bar, backgroundColor: COLORS.SURFACE[500] },
    current: { opacity: 1, backgroundColor: COLORS.PRIMARY[500] },
  }),
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
