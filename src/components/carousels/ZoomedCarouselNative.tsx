import { useCallback, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { Scrim } from '../modals/Scrim';
import { LEAVING } from '../modals/useIsDrawn';
import { COLORS } from '../tokens/colors';
import { cardSpacing, cardWidth, screenHeight } from './constants';
import { Pages, type PagesHandle } from './Pages';
import { ZoomedCard } from './ZoomedCard';

interface ZoomedCarouselProps {
  /** False while it fades away. */
  isVisible?: boolean;
  images: string[];
  currentIndex: number;
  /** Milliseconds between automatic page changes. */
  interval?: number;
  setCurrentIndex: (index: number) => void;
  setIsZoomed: (isZoomed: boolean) => void;
  defaultImage?: boolean;
}

/** The pictures of a carousel, large, over the whole screen. */
export function ZoomedCarouselNative({
  isVisible = true,
  images,
  currentIndex,
  interval,
  setCurrentIndex,
  setIsZoomed,
  defaultImage = false,
}: ZoomedCarouselProps) {
  const { t } = useTranslation();
  const pages = useRef<PagesHandle>(null);
  const close = () => setIsZoomed(false);
  const renderItem = useCallback(
    ({ item, index }: { item: string; index: number }) => (
      <ZoomedCard
        image={item}
        images={images}
        currentIndex={index}
        defaultImage={defaultImage}
        onClose={() => setIsZoomed(false)}
        onSelect={(next) => pages.current?.goTo(next)}
      />
    ),
    [images, defaultImage, setIsZoomed],
  );
  if (images.length === 0) return null;

  return (
    <Scrim
      isVisible={isVisible}
      duration={LEAVING}
      label={t.common.page(currentIndex + 1, images.length)}
      onBack={close}
      style={styles.layer}
    >
      <Pages
        ref={pages}
        data={images}
        renderItem={renderItem}
        itemWidth={cardWidth + 2 * cardSpacing}
        inactiveScale={0.9}
        initialIndex={currentIndex}
        loop
        interval={interval}
        onPass={setCurrentIndex}
      />
    </Scrim>
  );
}

const styles = StyleSheet.create({
  layer: {
    justifyContent: 'center',
    paddingTop: 0.12 * screenHeight,
    backgroundColor: COLORS.TRANSPARENT_BACKGROUND[2],
  },
});
