import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { BaseLoader } from './BaseLoader';

export const SKELETON_TEST_ID = 'skeleton-test-id';

interface SkeletonBarProps {
  /** Points or a percentage; 100 by default. */
  width?: DimensionValue;
  /** Points or a percentage; 20 by default. */
  height?: DimensionValue;
  loaderStyle?: StyleProp<ViewStyle>;
}

/** Stands where a single value or row will be. */
export default function SkeletonBar({ width, height, loaderStyle }: SkeletonBarProps) {
  return (
    <View testID={SKELETON_TEST_ID} style={{ width: width || 100, height: height || 20 }}>
      <BaseLoader loader={(style) => <Animated.View style={[{ flex: 1 }, style, loaderStyle]} />} />
    </View>
  );
}
