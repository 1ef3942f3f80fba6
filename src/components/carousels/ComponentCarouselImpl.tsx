import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ComponentCarouselProps } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { IndexSlider } from './IndexSlider';
import { Pages, type PagesHandle } from './Pages';

/** The carousel behind the `ComponentCarousel` port: items that its owner draws. */
export function ComponentCarouselImpl<Item>({
  data,
  isDataLoading = false,
  showIndexSlider = false,
  sliderWithBarsStyle,
  sliderPosition = 'in',
  autoPlayInterval,
  firstItemAlignment = 'center',
  spaceHeadTail,
  style,
  ...others
}: ComponentCarouselProps<Item>) {
  const { t } = useTranslation();
  const pages = useRef<PagesHandle>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  const startsAtEdge = firstItemAlignment === 'start';

  if (isDataLoading) {
    return (
      <View style={[styles.loading, style]}>
        <ActivityIndicator size="large" accessibilityLabel={t.common.loading} color={COLORS.PRIMARY[400]} />
      </View>
    );
  }
  return (
    <View>
      <Pages
        {...others}
        data={data}
        ref={pages}
        freely={startsAtEdge}
        spaceHeadTail={startsAtEdge ? (spaceHeadTail ?? 0) : undefined}
        interval={autoPlayInterval}
        onPass={setCurrentIndex}
        style={style}
      />
      {showIndexSlider && data.length > 1 && (
        <View style={sliderPosition === 'in' ? styles.over : styles.below}>
          <IndexSlider
            images={data}
            {...{ currentIndex, sliderWithBarsStyle, sliderPosition }}
            onSelect={(index) => pages.current?.goTo(index)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', justifyContent: 'center' },
  over: { position: 'absolute', bottom: gridUnits(1), alignSelf: 'center' },
  below: { alignSelf: 'center', marginTop: gridUnits(1) },
});
