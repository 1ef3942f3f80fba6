import { useCallback, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WalkthroughSlider, WalkthroughSliderProps } from '@/ports/components';
import { PageControl } from '../carousels/PageControl';
import { Pages, type PagesHandle } from '../carousels/Pages';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

export const createWalkthroughSliderIntroLibrary = (): WalkthroughSlider => IntroSlider;

/** Slides that fill their parent. The next button stands 16 from its right and its bottom edge, the dots beside it. */
function IntroSlider<Slide extends { key: string }>({
  ref,
  data,
  renderItem: SlideView,
  renderNextButton,
  showNextButton = true,
  dotStyle,
  activeDotStyle,
  onChangeSlide,
}: WalkthroughSliderProps<Slide>) {
  const pages = useRef<PagesHandle>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  const renderItem = useCallback(({ item }: { item: Slide }) => <SlideView {...item} key={item.key} />, [SlideView]);
  useImperativeHandle(ref, () => ({ goToSlide: (index) => pages.current?.goTo(index, { silently: true }) }), []);

  return (
    <View style={styles.slider}>
      <Pages
        ref={pages}
        onlyCurrent
        data={data}
        renderItem={renderItem}
        keyExtractor={({ key }) => key}
        onPass={setCurrentIndex}
        onPageChange={onChangeSlide}
        style={styles.slider}
      />
      <View style={styles.bar}>
        <PageControl
          count={data.length}
          currentIndex={currentIndex}
          onSelect={(index) => pages.current?.goTo(index)}
          style={styles.dots}
        >
          {data.map(({ key }, index) => (
            <View key={key} style={[styles.dot, dotStyle, index === currentIndex && [styles.active, activeDotStyle]]} />
          ))}
        </PageControl>
        {showNextButton && currentIndex < data.length - 1 && <View style={styles.next}>{renderNextButton?.()}</View>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { flex: 1 },
  bar: {
    position: 'absolute',
    bottom: gridUnits(2),
    left: gridUnits(2),
    right: gridUnits(2),
    height: gridUnits(6),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  dots: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1), padding: gridUnits(1) },
  dot: {
    width: gridUnits(1),
    height: gridUnits(1),
    borderRadius: gridUnits(0.5),
    backgroundColor: COLORS.SURFACE[500],
  },
  active: { backgroundColor: COLORS.PRIMARY[500] },
  next: { position: 'absolute', right: 0, bottom: 0 },
});
