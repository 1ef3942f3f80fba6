import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CarouselProps } from '@/ports/components';
import { gridUnits } from '../tokens/gridUnits';
import { useIsDrawn } from '../modals/useIsDrawn';
import { CarouselImageCard } from './CarouselImageCard';
import { cardWidth } from './constants';
import { IndexSlider } from './IndexSlider';
import { Pages, type PagesHandle } from './Pages';
import { ZoomedCarouselNative } from './ZoomedCarouselNative';

/** The carousel behind the `Carousel` port: pictures with their marks below. */
export function CarouselNative({
  images,
  cardStyle,
  imageStyle,
  initialIndex = 0,
  interval,
  zoom = false,
  style,
  carouselHeight,
  indexSliderStyle,
  defaultImage = false,
}: CarouselProps) {
  const start = initialIndex > 0 && initialIndex < images.length ? initialIndex : 0;
  const pages = useRef<PagesHandle>(null);
  const [currentIndex, setCurrentIndex] = useState(start);
  const [isZoomed, setIsZoomed] = useState(false);

  const renderItem = useCallback(
    ({ item }: { item: string }) => (
      <CarouselImageCard
        image={item}
        {...{ cardStyle, imageStyle, zoom, defaultImage }}
        onPress={() => setIsZoomed(true)}
      />
    ),
    [cardStyle, imageStyle, zoom, defaultImage],
  );
  const followZoomed = (index: number) => pages.current?.goTo(index, { animated: false });
  const isZoomDrawn = useIsDrawn(isZoomed);
  // The focus goes back to the card that was pressed, and a browser scrolls there.
  const stay = useEffectEvent(() => followZoomed(currentIndex));
  useEffect(() => {
    if (!isZoomDrawn) stay();
  }, [isZoomDrawn]);
  if (images.length === 0) return null;

  return (
    <View style={[styles.carousel, style]}>
      <Pages
        ref={pages}
        data={images}
        renderItem={renderItem}
        itemWidth={cardWidth}
        inactiveScale={0.9}
        inactiveOpacity={0.5}
        initialIndex={start}
        loop
        interval={isZoomed ? 0 : interval}
        onPass={setCurrentIndex}
        style={[styles.pictures, { height: carouselHeight }]}
      />
      <IndexSlider
        images={images}
        currentIndex={currentIndex}
        indexSliderStyle={indexSliderStyle}
        onSelect={images.length > 1 ? (index) => pages.current?.goTo(index) : undefined}
      />
      {isZoomDrawn && (
        <ZoomedCarouselNative
          isVisible={isZoomed}
          {...{ images, currentIndex, interval, defaultImage, setIsZoomed }}
          setCurrentIndex={followZoomed}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { alignItems: 'center' },
  pictures: { marginBottom: gridUnits(0.5) },
});
