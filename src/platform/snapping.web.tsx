import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import { insetStyle, toStep, type SnappingProps } from './snappingProps';

/** The browser snaps by itself to the children of a scroll view with pages, and tells when it has come to rest. */
export function SnappingScrollView(props: SnappingProps) {
  const { ref, interval, inset = 0, onRest, contentContainerStyle, style, ...others } = props;
  const box = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => box.current!, []);

  const report = useEffectEvent((node: HTMLElement) =>
    onRest?.(toStep({ x: node.scrollLeft, y: node.scrollTop }, props)),
  );
  useEffect(() => {
    const node = box.current!.getScrollableNode() as HTMLElement;
    const rested = () => report(node);
    node.addEventListener('scrollend', rested);
    return () => node.removeEventListener('scrollend', rested);
  }, []);

  return (
    <ScrollView
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      {...others}
      ref={box}
      pagingEnabled
      style={[{ scrollPadding: inset, overscrollBehavior: 'contain' } as ViewStyle, style]}
      contentContainerStyle={[insetStyle(props), contentContainerStyle]}
    />
  );
}
