import { useState } from 'react';
import { ScrollView, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { insetStyle, toStep, type SnappingProps } from './snappingProps';

/** A wheel or a strip of cards: it always comes to rest on one of its children, and tells on which. */
export function SnappingScrollView(props: SnappingProps) {
  const { interval, inset, initialStep = 0, onRest, contentContainerStyle, ...others } = props;
  const [start] = useState(() =>
    others.horizontal ? { x: initialStep * interval, y: 0 } : { x: 0, y: initialStep * interval },
  );
  const report = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onRest?.(toStep(nativeEvent.contentOffset, props));

  return (
    <ScrollView
      decelerationRate="fast"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      {...others}
      contentOffset={start}
      snapToInterval={interval}
      contentContainerStyle={[insetStyle(props), contentContainerStyle]}
      onMomentumScrollEnd={report}
      onScrollEndDrag={(event) => {
        // A finger lifted exactly on a place of rest leaves no momentum whose end could be told.
        const { contentOffset, velocity } = event.nativeEvent;
        const offset = others.horizontal ? contentOffset.x : contentOffset.y;
        if (!velocity?.x && !velocity?.y && Math.abs(offset - toStep(contentOffset, props) * interval) < 1)
          report(event);
      }}
    />
  );
}
