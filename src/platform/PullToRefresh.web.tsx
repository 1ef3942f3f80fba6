import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PullToRefreshProps } from './pullToRefreshProps';

/** Points that make a pull. */
const FAR_ENOUGH = 80;

const placeOf = (event: MouseEvent | TouchEvent) => ('changedTouches' in event ? event.changedTouches[0]! : event);

/** A browser has no such gesture: here a finger or the mouse drags the content down from its top. */
export function PullToRefresh({ onRefresh, refreshing, color, backgroundColor, style, children }: PullToRefreshProps) {
  const box = useRef<View>(null);
  const [isPulled, setIsPulled] = useState(false);
  const refresh = useEffectEvent(() => onRefresh());

  useEffect(() => {
    const node = box.current as unknown as HTMLElement;
    let start: { clientX: number; clientY: number } | undefined;
    const hasPulled = (event: MouseEvent | TouchEvent) => {
      const { clientX, clientY } = placeOf(event);
      return start !== undefined && clientY - start.clientY > Math.max(FAR_ENOUGH, Math.abs(clientX - start.clientX));
    };
    const begin = (event: MouseEvent | TouchEvent) => {
      start = node.firstElementChild!.scrollTop <= 0 ? placeOf(event) : undefined;
    };
    const move = (event: MouseEvent | TouchEvent) => setIsPulled(hasPulled(event));
    const cancel = () => {
      start = undefined;
      setIsPulled(false);
    };
    const end = (event: MouseEvent | TouchEvent) => {
      if (hasPulled(event)) refresh();
      cancel();
    };

    const listening = new AbortController();
    const options = { passive: true, signal: listening.signal };
    for (const name of ['touchstart', 'mousedown'] as const) node.addEventListener(name, begin, options);
    for (const name of ['touchmove', 'mousemove'] as const) node.addEventListener(name, move, options);
    for (const name of ['touchend', 'mouseup'] as const) node.addEventListener(name, end, options);
    for (const name of ['touchcancel', 'mouseleave'] as const) node.addEventListener(name, cancel, options);
    return () => listening.abort();
  }, []);

  return (
    <View ref={box} style={[styles.box, style]}>
      {children}
      {(isPulled || refreshing) && (
        <ActivityIndicator aria-hidden color={color} style={[styles.indicator, { backgroundColor }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, flexShrink: 1 },
  indicator: { position: 'absolute', top: 16, alignSelf: 'center', padding: 8, borderRadius: 24 },
});
