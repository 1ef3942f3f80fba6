/*
 * Frames a screen's content without any state of its own: the caller supplies the picture, the
 * heading and what goes below it.
 */
import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';

/** A picture over a titled card that fills the screen. Both scroll, since the keyboard takes half of a small one. */
export const AmountLayout = ({
  picture,
  title,
  children,
}: {
  picture: ImageProps['source'];
  title: string;
  /**
   * Buttons in here react to the first tap even while the keyboard is open, because the scroll
   * view lets its children handle taps.
   */
  children: ReactNode;
}) => (
  <ScrollView keyboardShouldPersistTaps="handled" style={styles.ground} contentContainerStyle={styles.content}>
    <Picture source={picture} contentFit="contain" style={styles.picture} />
    <View style={styles.card}>
      <TypographyLegacy.H3 role="heading" alignment={FontAlignment.CENTER}>
        {title}
      </TypographyLegacy.H3>
      {children}
    </View>
  </ScrollView>
);

/**
 * flexGrow on the content and the card sets a least height, not a fixed one: the card fills what
 * the picture leaves on a tall screen, and longer content still grows and scrolls.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: COLORS.SURFACE[200] },
  content: { flexGrow: 1 },
  picture: { width: gridUnits(12), height: gridUnits(12), alignSelf: 'center', marginVertical: gridUnits(2) },
  card: {
    flexGrow: 1,
    gap: gridUnits(2),
    padding: gridUnits(2),
    paddingTop: gridUnits(3),
    borderTopLeftRadius: gridUnits(3),
    borderTopRightRadius: gridUnits(3),
    backgroundColor: COLORS.SURFACE[100],
  },
});
