import { memo, useEffect, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { SnappingScrollView } from '@/platform/snapping';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, TypographyLegacy, type TypographyLegacyProps } from '../typography/TypographyLegacy';

const ROW_HEIGHT = gridUnits(5);

type Look = Pick<TypographyLegacyProps, 'weight' | 'color' | 'style'>;

export interface SnappingWheelProps {
  /** Receives what chooses the item in the middle of a wheel that still turns. */
  ref?: Ref<() => void>;
  /** Begins and ends with an empty text. */
  items: string[];
  value: string;
  setValue: (item: string) => void;
  /** What a screen reader calls the wheel. */
  label?: string;
}

interface LookProps {
  /** An odd number; the row in the middle is the choice. */
  visibleRows: number;
  chosenLook: Look;
  otherLook: Look;
}

/** A column that a finger turns. The item that comes to rest in the middle is the choice. */
export function SnappingWheel({
  ref,
  items,
  value,
  setValue,
  label,
  visibleRows,
  chosenLook,
  otherLook,
}: SnappingWheelProps & LookProps) {
  const place = items.indexOf(value);
  const step = place - 1;
  const list = useRef<ScrollView>(null);
  const [restedAt, setRestedAt] = useState(step);

  // A choice of the finger already stands in the middle. Any other value is turned to, and so is one that a choice did
  // not change.
  useEffect(() => {
    if (step >= 0 && step !== restedAt) list.current?.scrollTo({ y: step * ROW_HEIGHT });
  }, [step, restedAt]);

  const choose = (at: number) => {
    const item = items[at + 1];
    if (!item) return;
    setRestedAt(at);
    setValue(item);
  };
  /** The place in the middle, until the wheel rests. */
  const passing = useRef<number>(undefined);
  useImperativeHandle(ref, () => () => {
    if (passing.current !== undefined) choose(passing.current);
  });

  const rows = useMemo(
    () => items.map((item, index) => <Row key={index} text={item} look={item === value ? chosenLook : otherLook} />),
    [items, value, chosenLook, otherLook],
  );

  return (
    <SnappingScrollView
      ref={list}
      interval={ROW_HEIGHT}
      inset={((visibleRows - 3) / 2) * ROW_HEIGHT}
      initialStep={Math.max(step, 0)}
      nestedScrollEnabled
      scrollEventThrottle={16}
      onScrollBeginDrag={() => {
        passing.current = step;
      }}
      onScroll={({ nativeEvent }) => {
        if (passing.current !== undefined) passing.current = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT);
      }}
      onRest={(rested) => {
        passing.current = undefined;
        choose(rested);
      }}
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuetext={value}
      aria-valuenow={place}
      aria-valuemin={1}
      aria-valuemax={items.length - 2}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => {
        const next = items[place + (nativeEvent.actionName === 'increment' ? 1 : -1)];
        if (next) setValue(next);
      }}
      style={{ height: visibleRows * ROW_HEIGHT, flexGrow: 0 }}
    >
      {rows}
    </SnappingScrollView>
  );
}

const Row = memo(function Row({ text, look }: { text: string; look: Look }) {
  return (
    <View style={styles.row}>
      <TypographyLegacy.Paragraph alignment={FontAlignment.CENTER} {...look}>
        {text}
      </TypographyLegacy.Paragraph>
    </View>
  );
});

const styles = StyleSheet.create({ row: { height: ROW_HEIGHT, justifyContent: 'center' } });
