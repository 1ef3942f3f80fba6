/*
 * Holds the pieces that the terminal's sales pages share, so that they look alike: text and
 * headings in centred white, a wide banner, and a grid of card pictures. Each is a plain function
 * of its props with no state.
 */
import { StyleSheet, View } from 'react-native';
import { brandPictures } from '@/assets/cards/brandPictures';
import { contactlessCard, debitCard, voucherCard } from '@/assets/terminal/pictures';
import { Picture, type PictureProps } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import {
  FontAlignment,
  FontColor,
  TypographyLegacy,
  type TypographyLegacyProps,
} from '@/components/typography/TypographyLegacy';

/* Of both pages that sell the terminal. */

/** White and centred, unless told otherwise. */
export const Words = (props: TypographyLegacyProps) => (
  <TypographyLegacy color={FontColor.WHITE} alignment={FontAlignment.CENTER} {...props} />
);

export const Heading = ({ children }: { children: string }) => (
  <TypographyLegacy.H2 role="heading" color={FontColor.WHITE} alignment={FontAlignment.CENTER}>
    {children}
  </TypographyLegacy.H2>
);

/**
 * The caller's style comes last and wins: a width of 85% and a ratio of 2 replace the 100% and 16
 * / 9 set here.
 */
export const Banner = ({ source, style }: Pick<PictureProps, 'source' | 'style'>) => (
  <Picture source={source} contentFit="contain" style={[styles.banner, style]} />
);

/** The six kinds of card that the terminal takes. */
export function AcceptedCards({ rows }: { rows: 1 | 2 }) {
  const brands = [brandPictures.VISA, brandPictures.MASTERCARD, brandPictures.AMEX];
  const kinds = [debitCard, contactlessCard, voucherCard];
  // A single row has to fit six tiles, so it is tighter than two rows of three. The same number
  // spaces the rows and tiles and pads each tile.
  const gap = gridUnits(rows === 1 ? 0.5 : 1.5);
  // Indexes will do as keys, because the pictures stand in a fixed order.
  return (
    <View style={{ gap }}>
      {(rows === 1 ? [[...brands, ...kinds]] : [brands, kinds]).map((row, rowIndex) => (
        <View key={rowIndex} style={[styles.row, { gap }]}>
          {row.map((source, index) => (
            <View key={index} style={[styles.tile, { padding: gap }]}>
              <Picture source={source} contentFit="contain" style={styles.card} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 16 / 9 },
  row: { flexDirection: 'row' },
  tile: { flex: 1, borderRadius: gridUnits(1), backgroundColor: COLORS.SURFACE[100] },
  card: { width: '100%', aspectRatio: 3 / 2 },
});
