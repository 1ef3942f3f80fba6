import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import {
  useAnimatedReaction,
  useAnimatedRef,
  useReducedMotion,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SnappingScrollView } from '@/platform/snapping';
import { useIsFocused } from '@/ports/accessors';
import { screenWidth } from './constants';
import { Page, type PageProps } from './Page';
import { copiesOf, pageAt } from './pagePlaces';

interface Turn {
  animated?: boolean;
  /** The change is not told through `onPageChange`. */
  silently?: boolean;
}

export interface PagesHandle {
  goTo(index: number, how?: Turn): void;
}

interface PagesProps<Item> extends Pick<PageProps<Item>, 'renderItem'> {
  ref?: Ref<PagesHandle>;
  data: Item[];
  /** Without it items are told apart by their place. */
  keyExtractor?: (item: Item, index: number) => string;
  itemWidth?: number;
  spaceBetween?: number;
  /** Before the first item and after the last. Without it the current item stands in the middle. */
  spaceHeadTail?: number;
  /** Of the items that are not current. */
  inactiveScale?: number;
  inactiveOpacity?: number;
  initialIndex?: number;
  /** After the last item comes the first. */
  loop?: boolean;
  /** A quick swipe may pass several items. */
  freely?: boolean;
  /** Milliseconds between automatic page changes. */
  interval?: number;
  /** For a screen reader there is only the current item. */
  onlyCurrent?: boolean;
  /** Another item has become the nearest, maybe under a moving finger. */
  onPass?: (index: number) => void;
  /** Another item has come to rest, or has been asked for. */
  onPageChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of items, as wide as the screen, in which one after the other is the current one. */
export function Pages<Item>(props: PagesProps<Item>) {
  // A row that gets its items late, and its copies with them, starts anew: every place has moved.
  return <Row key={copiesOf(props.data.length, props.loop ?? false)} {...props} />;
}

function Row<Item>({
  ref,
  data,
  renderItem,
  keyExtractor = (_, index) => String(index),
  itemWidth = screenWidth,
  spaceBetween = 0,
  spaceHeadTail = (screenWidth - itemWidth) / 2,
  inactiveScale = 1,
  inactiveOpacity = 1,
  initialIndex = 0,
  loop = false,
  freely = false,
  interval = 0,
  onlyCurrent = false,
  onPass,
  onPageChange,
  style,
}: PagesProps<Item>) {
  const count = data.length;
  const copies = copiesOf(count, loop);
  const places = count + 2 * copies;
  const step = itemWidth + spaceBetween;

  const [place, setPlace] = useState(initialIndex + copies);
  const current = pageAt(place, count, copies);
  const box = useAnimatedRef<ScrollView>();
  const offset = useScrollOffset(box, useSharedValue(place * step));
  useAnimatedReaction(
    () => Math.round(offset.get() / step),
    (next, before) => {
      if (next !== before) scheduleOnRN(setPlace, next);
    },
  );
  const pass = useEffectEvent(() => onPass?.(current));
  useEffect(() => {
    pass();
  }, [current]);

  const isCalm = useReducedMotion();
  const scrollTo = (target: number, animated = true) =>
    box.current?.scrollTo({ x: target * step, y: 0, animated: animated && !isCalm });

  const told = useRef(initialIndex);
  const tell = (page: number) => {
    if (page === told.current) return;
    told.current = page;
    onPageChange?.(page);
  };

  /** Where `goTo` is going. A turn that it has cut short still reports a rest, which does not count. */
  const goal = useRef<number>(undefined);
  const [isDragged, setDragged] = useState(false);
  const rest = (at: number) => {
    const page = pageAt(at, count, copies);
    setDragged(false);
    if (goal.current !== undefined && page !== goal.current) return;
    goal.current = undefined;
    if (at !== page + copies) scrollTo(page + copies, false);
    tell(page);
  };

  useImperativeHandle(ref, () => ({
    goTo(index, { animated, silently } = {}) {
      if (index < 0 || index >= count) return;
      goal.current = index !== current ? index : undefined;
      if (silently) told.current = index;
      scrollTo(index + copies, animated);
      // At once: not every jump, nor every turn that follows another, reports its rest.
      tell(index);
    },
  }));

  const [isTouched, setTouched] = useState(false);
  const touch = () => {
    goal.current = undefined;
    setTouched(true);
  };
  const isFocused = useIsFocused();
  const isPlaying = interval > 0 && count > 1 && isFocused && !isTouched && !isDragged && !isCalm;
  const advance = useEffectEvent(() => {
    goal.current = undefined;
    scrollTo(copies ? place + 1 : (place + 1) % count);
  });
  useEffect(() => {
    if (!isPlaying) return undefined;
    const timer = setInterval(() => advance(), interval);
    return () => clearInterval(timer);
  }, [isPlaying, interval, place]);

  return (
    <View
      onTouchStart={touch}
      onTouchEnd={() => setTouched(false)}
      onTouchCancel={() => setTouched(false)}
      style={[styles.strip, style]}
    >
      <SnappingScrollView
        ref={box}
        horizontal
        disableIntervalMomentum={!freely}
        scrollEventThrottle={16}
        interval={step}
        inset={spaceHeadTail}
        initialStep={place}
        onScrollBeginDrag={() => setDragged(true)}
        onRest={rest}
      >
        {Array.from({ length: places }, (_, at) => {
          const index = pageAt(at, count, copies);
          const item = data[index]!;
          const isCopy = at !== index + copies;
          return (
            <Page
              key={isCopy ? `copy ${at}` : keyExtractor(item, index)}
              {...{ item, index, renderItem, offset, step, count, copies, inactiveScale, inactiveOpacity }}
              width={itemWidth}
              space={at < places - 1 ? spaceBetween : 0}
              isHidden={isCopy || (onlyCurrent && index !== current)}
            />
          );
        })}
      </SnappingScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ strip: { width: screenWidth } });
