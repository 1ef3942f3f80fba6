import { Animated, useWindowDimensions } from 'react-native';
import { HeaderStack, type HeaderStackProps } from './HeaderStack';

type Progress = number | Animated.AnimatedInterpolation<number>;

export interface HeaderStackAnimatedProps extends HeaderStackProps {
  /** From 0 to 1 as the header's own screen comes in. */
  current: Progress;
  /** From 0 to 1 as a screen above it comes in; 0 when there is none. */
  next: Progress;
  /** In place, it leaves to the left while a new screen covers it. */
  translationToTheLeftIsNeeded?: boolean;
  /** It slides in without fading. */
  translationToTheRightIsNeeded?: boolean;
}

/** A stack's header that comes and goes with its screen. */
export function HeaderStackAnimated({
  current,
  next,
  translationToTheLeftIsNeeded = false,
  translationToTheRightIsNeeded = false,
  ...header
}: HeaderStackAnimatedProps) {
  const { width } = useWindowDimensions();
  const progress = Animated.add(current, next);
  const opacity = progress.interpolate({ inputRange: [0, 1, 1.8], outputRange: [0, 1, 0], extrapolate: 'clamp' });
  const translateX = progress.interpolate({
    inputRange: [0, 1, 2],
    outputRange: translationToTheLeftIsNeeded ? [0, 0, -width] : [width, 0, 0],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={{ opacity: translationToTheRightIsNeeded ? 1 : opacity, transform: [{ translateX }] }}>
      <HeaderStack {...header} />
    </Animated.View>
  );
}
