import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Milliseconds in which the focus may pass from one field to the next. */
const HAND_OVER = 150;

/** Scrolls a long form to its faulty field once nobody types: out of sight it leaves a grey button without a reason. */
export function useFaultInSight<Key extends string>(fault?: Key) {
  const scrolling = useRef<ScrollView>(null);
  const tops = useRef<Partial<Record<Key, number>>>({});
  const [focused, setFocused] = useState<Key>();

  useEffect(() => {
    if (!fault || focused) return undefined;
    const wait = setTimeout(() => scrolling.current?.scrollTo({ y: tops.current[fault] }), HAND_OVER);
    return () => clearTimeout(wait);
  }, [fault, focused]);

  return {
    scrolling,
    onFieldLayout: (key: Key, { nativeEvent }: LayoutChangeEvent) => {
      tops.current[key] = nativeEvent.layout.y;
    },
    onFieldFocus: setFocused,
    onFieldBlur: (key: Key) => setFocused((current) => (current === key ? undefined : current)),
  };
}
