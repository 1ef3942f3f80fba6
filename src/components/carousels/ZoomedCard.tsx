import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { CardPicture, type CarouselImageCardProps } from './CarouselImageCard';
import { cardSpacing, cardWidth, zoomedCardHeight, zoomedImageHeight, zoomedImageWidth } from './constants';
import { IndexSlider, type IndexSliderProps } from './IndexSlider';

interface ZoomedCardProps
  extends
    Pick<CarouselImageCardProps, 'image' | 'onErrorImage' | 'defaultImage'>,
    Pick<IndexSliderProps, 'images' | 'currentIndex' | 'onSelect'> {
  onClose: () => void;
}

/** One large picture, with a way to close it. */
export function ZoomedCard({ image, onErrorImage, defaultImage = false, onClose, ...marks }: ZoomedCardProps) {
  const { t } = useTranslation();
  const hasPicture = Boolean(image) || defaultImage;
  return (
    <View style={[styles.card, !hasPicture && styles.empty]}>
      <View style={styles.close}>
        <TablerIcon name="x" size={20} color={COLORS.SURFACE[700]} aria-label={t.common.close} onPress={onClose} />
      </View>
      {hasPicture && <CardPicture {...{ image, onErrorImage }} contentFit="contain" style={styles.picture} />}
      <IndexSlider {...marks} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: cardWidth,
    height: zoomedCardHeight,
    marginLeft: cardSpacing,
    paddingBottom: gridUnits(3),
    borderRadius: gridUnits(2),
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridUnits(3),
    backgroundColor: COLORS.SURFACE[100],
  },
  empty: { backgroundColor: COLORS.PRIMARY[500] },
  close: {
    position: 'absolute',
    top: gridUnits(1.5),
    right: gridUnits(1.5),
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: zoomedImageWidth, height: zoomedImageHeight, borderRadius: 16 },
});
