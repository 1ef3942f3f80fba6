/*
 * Lays out one slide: a picture above a card with a title and a paragraph. The card has its height
 * fixed by the styles and the picture takes what is left. The paragraph is put together from runs,
 * so that single words can stand out.
 */
import type { ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, FontSize, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { Picture } from '@/components/pictures/Picture';

interface WalkthroughSlideProps {
  image: ImageProps['source'];
  title: string;
  /** The runs of one paragraph. */
  textDetails: readonly { text: string; bold?: boolean }[];
}

export const WalkthroughSlide = ({ image, title, textDetails }: WalkthroughSlideProps) => (
  <View style={styles.slide}>
    <Picture source={image} contentFit="contain" contentPosition="bottom" style={styles.picture} />
    <View style={styles.card}>
      <TypographyLegacy.H2 role="heading" size={FontSize.XL_S} alignment={FontAlignment.CENTER}>
        {title}
      </TypographyLegacy.H2>
      <SlideDescription textDetails={textDetails} />
    </View>
  </View>
);

/**
 * Shared by the paragraph and its bold runs, so that both get the same size and colour.
 */
const look = { size: FontSize.BASELG, color: FontColor.MEDIUM, alignment: FontAlignment.CENTER };

/**
 * Runs are joined without a space between them, so each text must bring its own. The place can
 * serve as key because a run has no identity beyond its position.
 */
const SlideDescription = ({ textDetails }: Pick<WalkthroughSlideProps, 'textDetails'>) => (
  <TypographyLegacy.Paragraph {...look}>
    {textDetails.map(({ text, bold }, place) =>
      bold ? (
        <TypographyLegacy.Headline key={place} {...look}>
          {text}
        </TypographyLegacy.Headline>
      ) : (
        text
      ),
    )}
  </TypographyLegacy.Paragraph>
);

/**
 * The negative margin equals the card's corner radius: the card overlaps the picture by that much,
 * and no gap shows at its rounded corners.
 */
const styles = StyleSheet.create({
  slide: { flex: 1 },
  picture: { flex: 1, marginBottom: -gridUnits(3) },
  card: {
    // Room for the longest words, so that all cards are equally high.
    height: '45%',
    minHeight: gridUnits(36),
    justifyContent: 'center',
    gap: gridUnits(1.5),
    paddingTop: gridUnits(2),
    paddingHorizontal: gridUnits(1),
    // The slider's dots and its button lie over this.
    paddingBottom: gridUnits(9),
    borderTopLeftRadius: gridUnits(3),
    borderTopRightRadius: gridUnits(3),
    backgroundColor: COLORS.SURFACE[100],
  },
});
