/*
 * Draws a short message in a row, either as a plain line or as a coloured strip with bolder text,
 * with a triangle before it unless that is switched off.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';

interface WarningProps {
  /**
   * A plain string, because it is placed directly inside a text element.
   */
  children: string;
  /** On yellow. */
  isStrip?: boolean;
  /** Default: true. */
  withTriangle?: boolean;
  /**
   * Applied last, so a caller can override the row and the strip.
   */
  style?: StyleProp<ViewStyle>;
}

/** Tells of a change in the basket. */
export const Warning = ({ children, isStrip = false, withTriangle = true, style }: WarningProps) => (
  <View style={[styles.row, isStrip && styles.strip, style]}>
    {withTriangle && (
      <TablerIcon name="alert-triangle" size={18} color={isStrip ? COLORS.SURFACE[900] : COLORS.WARNING[600]} />
    )}
    <TypographyLegacy.CaptionSmall weight={isStrip ? FontWeight.SEMI_BOLD : FontWeight.REGULAR} style={styles.text}>
      {children}
    </TypographyLegacy.CaptionSmall>
  </View>
);

/**
 * The text takes the remaining width, so a long message wraps beside the triangle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1) },
  strip: {
    paddingHorizontal: gridUnits(1.5),
    paddingVertical: gridUnits(0.5),
    backgroundColor: COLORS.SECONDARY_YELLOW[400],
  },
  text: { flex: 1 },
});
