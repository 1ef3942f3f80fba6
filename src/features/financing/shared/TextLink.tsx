/*
 * Offers a pressable text for small print, and a row style with which callers set such links among
 * plain words.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { gridUnits } from '@/components/tokens/gridUnits';
import {
  FontAlignment,
  FontColor,
  TypographyLegacy,
  type TypographyLegacyProps,
} from '@/components/typography/TypographyLegacy';

/**
 * These are spread after the link's own colour, so a passed one wins; leaving `color` out keeps
 * the default.
 */
interface TextLinkProps extends Pick<TypographyLegacyProps, 'size' | 'weight' | 'color'> {
  children: string;
  onPress: () => void;
  /**
   * Goes to the touchable, after its own padding, and does not reach the words.
   */
  style?: StyleProp<ViewStyle>;
}

/** Underlined words in small print, with room for a finger. */
export const TextLink = ({ children, onPress, style, ...look }: TextLinkProps) => (
  <Touchable hitSlop={gridUnits(1)} onPress={onPress} style={[styles.link, style]}>
    <TypographyLegacy.CaptionSmall
      color={FontColor.PRIMARY500}
      alignment={FontAlignment.CENTER}
      style={styles.words}
      {...look}
    >
      {children}
    </TypographyLegacy.CaptionSmall>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { paddingVertical: gridUnits(0.5) },
  words: { textDecorationLine: 'underline' },
});

/**
 * Wrapping happens between the pieces, and `columnGap` takes the place of the blanks between them,
 * so the pieces should bring no blanks of their own.
 */
export const stylesTextLink = StyleSheet.create({
  /** Words and links that read as one line. */
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 4 },
});
