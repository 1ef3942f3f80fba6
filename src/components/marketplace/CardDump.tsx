import { Dimensions, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { categoryFallback } from '@/assets/catalogue/pictures';
import { CardPicture } from '../carousels/CarouselImageCard';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';

const PICTURE_SIZE = (Dimensions.get('window').width * 50) / 360;
export const CARD_SIZE = PICTURE_SIZE + gridUnits(2);
/** Between two tiles of a carousel. */
export const CARD_SPACER = gridUnits(2);

export interface CardDumpProps {
  item: { image?: string; name: string };
  type?: 'SQUARE' | 'CIRCLE';
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** By default the item's name. */
  accessibilityLabel?: string;
  testID?: string;
}

/** A small tile with the picture of a brand or a product. */
export const CardDump = ({ item, type = 'SQUARE', style, onPress, accessibilityLabel, testID }: CardDumpProps) => (
  <Pressable
    testID={testID}
    role="button"
    aria-label={accessibilityLabel ?? item.name}
    onPress={onPress}
    style={[styles.tile, styles.framed, type === 'CIRCLE' && styles.circle, style]}
  >
    <CardPicture image={item.image} onErrorImage={categoryFallback} contentFit="contain" style={styles.picture} />
  </Pressable>
);

interface SeeAllCardDumpProps {
  text: string;
  onPress: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

/** Closes a carousel of tiles. */
export const SeeAllCardDump = ({ text, onPress, accessibilityLabel, testID }: SeeAllCardDumpProps) => (
  <Pressable
    testID={testID}
    role="button"
    aria-label={accessibilityLabel}
    onPress={onPress}
    style={[styles.tile, styles.circle, styles.filled]}
  >
    <TypographyLegacy.CaptionSemiBold color={FontColor.WHITE} alignment={FontAlignment.CENTER} style={styles.text}>
      {text}
    </TypographyLegacy.CaptionSemiBold>
  </Pressable>
);

const styles = StyleSheet.create({
  tile: { width: CARD_SIZE, height: CARD_SIZE, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  framed: { borderWidth: 1, borderColor: COLORS.SURFACE[400], borderRadius: gridUnits(1.5) },
  circle: { borderRadius: CARD_SIZE / 2 },
  filled: { backgroundColor: COLORS.PRIMARY[500] },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  text: { lineHeight: gridUnits(2) },
});
