import { memo, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { distanceFrom } from './pagePlaces';

interface ScaledProps extends ViewProps {
  index: number;
  count: number;
  copies: number;
  /** Points that the row has been scrolled. */
  offset: SharedValue<number>;
  /** Points from one page to the next. */
  step: number;
  inactiveScale: number;
  inactiveOpacity: number;
}

export interface PageProps<Item> extends Omit<ScaledProps, keyof ViewProps> {
  item: Item;
  renderItem: (info: { item: Item; index: number }) => ReactNode;
  width: number;
  /** Points after it. */
  space: number;
  /** Neither a screen reader nor the keyboard finds it. */
  isHidden: boolean;
}

/** `inert` is a word of the browser; phones pass over it. */
const hidden = { 'aria-hidden': true, inert: true };

/** One item of a row. It is drawn again only when its own data change, never while the row moves. */
export const Page = memo(function Page<Item>({ item, renderItem, width, space, isHidden, ...scaled }: PageProps<Item>) {
  const { index, inactiveScale, inactiveOpacity } = scaled;
  const frame = { ...(isHidden && hidden), style: { width, marginRight: space } };
  const content = renderItem({ item, index });
  return inactiveScale === 1 && inactiveOpacity === 1 ? (
    <View {...frame}>{content}</View>
  ) : (
    <ScaledPage {...frame} {...scaled}>
      {content}
    </ScaledPage>
  );
}) as <Item>(props: PageProps<Item>) => ReactNode;

/** Grows and brightens on its way to the middle. */
function ScaledPage({
  index,
  count,
  copies,
  offset,
  step,
  inactiveScale,
  inactiveOpacity,
  style,
  ...others
}: ScaledProps) {
  const look = useAnimatedStyle(() => {
    const distance = distanceFrom(index, offset.get() / step, count, copies);
    return {
      opacity: 1 - distance * (1 - inactiveOpacity),
      transform: [{ scale: 1 - distance * (1 - inactiveScale) }],
    };
  });
  return <Animated.View {...others} style={[style, look]} />;
}
