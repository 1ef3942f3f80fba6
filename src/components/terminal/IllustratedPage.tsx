import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaScreen } from '../layout/SafeAreaScreen';
import { Picture, type PictureProps } from '../pictures/Picture';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';

interface IllustratedPageProps {
  picture: PictureProps['source'];
  /** Of the picture, in points. */
  size?: number;
  title: string;
  text: string;
  /** The text must not be overlooked. */
  isUrgent?: boolean;
  /** The tab bar stands below it. */
  isInTab?: boolean;
  /** What leads on, at the bottom. */
  children?: ReactNode;
}

/** A picture and a few words below a header. On a small phone it scrolls. */
export const IllustratedPage = ({
  picture,
  size = 160,
  title,
  text,
  isUrgent,
  isInTab,
  children,
}: IllustratedPageProps) => (
  <SafeAreaScreen withoutBottomOffset={Boolean(isInTab)}>
    <ScrollView tabIndex={0} alwaysBounceVertical={false} contentContainerStyle={styles.page}>
      <View aria-live="polite" style={styles.middle}>
        <Picture source={picture} contentFit="contain" style={[styles.picture, { width: size, maxHeight: size }]} />
        <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER}>
          {title}
        </TypographyLegacy.H2>
        <TypographyLegacy.Paragraph
          color={isUrgent ? FontColor.DARK : FontColor.MEDIUM}
          weight={isUrgent ? FontWeight.SEMI_BOLD : FontWeight.REGULAR}
          alignment={FontAlignment.CENTER}
        >
          {text}
        </TypographyLegacy.Paragraph>
      </View>
      {children}
    </ScrollView>
  </SafeAreaScreen>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: gridUnits(1), padding: gridUnits(2) },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: gridUnits(1) },
  // It gives way before the buttons have to.
  picture: { flexGrow: 1, height: gridUnits(10), marginBottom: gridUnits(1) },
});
