import { createElement, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { insetStyle, toStep, type SnappingProps } from './snappingProps';

/** One rule for all, so that no child needs a wrapper that is drawn again with every change. */
const childrenSnap = createElement(
  'style',
  { href: 'snapping', precedence: 'default' },
  '[data-snapping] > * > * { scroll-snap-align: start } [data-snapping=each] > * > * { scroll-snap-stop: always }',
);

/** The browser snaps by itself, and tells when it has come to rest. */
export function SnappingScrollView(props: SnappingProps) {
  const { ref, interval, inset = 0, initialStep = 0, onRest, contentContainerStyle, style, ...others } = props;
  const box = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => box.current!, []);

  useLayoutEffect(() => {
    const start = initialStep * interval;
    box.current!.scrollTo({ x: start, y: start, animated: false });
    // Only the first drawing has a start.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const report = useEffectEvent((node: HTMLElement) =>
    onRest?.(toStep({ x: node.scrollLeft, y: node.scrollTop }, props)),
  );
  useEffect(() => {
    const node = box.current!.getScrollableNode() as HTMLElement;
    const rested = () => report(node);
    node.addEventListener('scrollend', rested);
    return () => node.removeEventListener('scrollend', rested);
  }, []);

  const browserOnly = {
    dataSet: { snapping: others.disableIntervalMomentum ? 'each' : '' },
    style: [
      { scrollSnapType: others.horizontal ? 'x mandatory' : 'y mandatory', scrollPadding: inset },
      // The other axis is left to the page.
      { [others.horizontal ? 'overscrollBehaviorX' : 'overscrollBehaviorY']: 'contain' },
      style,
    ],
  };
  return (
    <>
      {childrenSnap}
      <ScrollView
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        {...others}
        {...(browserOnly as ScrollViewProps)}
        ref={box}
        contentContainerStyle={[insetStyle(props), contentContainerStyle]}
      />
    </>
  );
}
