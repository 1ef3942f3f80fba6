import { useState, type ReactNode } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { getPlatform } from '@/platform/getPlatform';
import { useLeaving } from '@/state/hooks/useLeaving';
import { COLORS } from '../tokens/colors';

export interface HybridPressableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** The colour of the platform's answer to a press. */
  focusColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const sixDigits = /^#[\da-f]{6}$/i;

/** What lays out the content goes to the inner surface, the rest to the outer one. */
function split(style: StyleProp<ViewStyle>) {
  const { backgroundColor, justifyContent, alignItems, padding, paddingHorizontal, flexDirection, ...outer } =
    StyleSheet.flatten(style) ?? {};
  const inner = Object.fromEntries(
    Object.entries({ justifyContent, alignItems, padding, paddingHorizontal, flexDirection }).filter(
      ([, value]) => value !== undefined,
    ),
  );
  return { fill: (backgroundColor || COLORS.SURFACE[100]) as string, outer, inner: inner as ViewStyle };
}

/** The one surface that answers to touch: a ripple on Android, a blend of colours elsewhere. */
export function HybridPressable({ onPress, ...others }: HybridPressableProps) {
  const { inFront } = useLeaving();
  const props = { ...others, onPress: onPress && inFront(onPress) };
  return getPlatform().isAndroid ? <RipplePressable {...props} /> : <BlendPressable {...props} />;
}

function RipplePressable({ focusColor = COLORS.PRIMARY[300], style, children, ...others }: HybridPressableProps) {
  const { fill, outer, inner } = split(style);
  return (
    <View style={[outer, styles.clipped, { backgroundColor: fill }]}>
      <Pressable role="button" android_ripple={{ color: focusColor }} {...others} style={[styles.inner, inner]}>
        {children}
      </Pressable>
    </View>
  );
}

function BlendPressable({
  focusColor = COLORS.PRIMARY[300],
  style,
  children,
  onPressIn,
  onPressOut,
  ...others
}: HybridPressableProps) {
  const { fill, outer, inner } = split(style);
  const [pressed] = useState(() => new Animated.Value(0));
  const blendTo = (toValue: number) =>
    Animated.timing(pressed, { toValue, duration: 100, useNativeDriver: false }).start();
  // "transparent" is a black without opacity, which would show on the way to another colour.
  const rest = fill === COLORS.TRANSPARENT && sixDigits.test(focusColor) ? `${focusColor}00` : fill;
  const backgroundColor = pressed.interpolate({ inputRange: [0, 1], outputRange: [rest, focusColor] });

  return (
    <Animated.View style={[outer, { backgroundColor }]}>
      <Pressable
        role="button"
        {...others}
        onPressIn={(event: GestureResponderEvent) => {
          onPressIn?.(event);
          blendTo(0.5);
        }}
        onPressOut={(event: GestureResponderEvent) => {
          onPressOut?.(event);
          blendTo(0);
        }}
        style={[styles.inner, inner]}
      >
        {children}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  inner: { flexGrow: 1 },
});
