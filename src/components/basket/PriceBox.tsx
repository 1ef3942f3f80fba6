import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPriceMarketplace, type Cents } from '@/domain/money';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';

interface PriceRowProps {
  label: string;
  /** Or the words that stand in its place. What is not known has no row. */
  amount?: Cents | string;
  /** Written right before an amount above 0. */
  sign?: '+' | '-';
  /** A `FontColor`. */
  color?: number;
  /** What is semi-bold. */
  strong?: 'amount' | 'all';
  /** Before the label. */
  icon?: ReactNode;
  /** After the label. */
  control?: ReactNode;
}

export function PriceRow({ label, amount, sign, color = FontColor.DARK, strong, icon, control }: PriceRowProps) {
  if (amount == null) return null;
  const weightOf = (isStrong: boolean) => (isStrong ? FontWeight.SEMI_BOLD : FontWeight.REGULAR);
  const shown =
    typeof amount === 'string' ? amount : `${amount > 0 && sign ? sign : ''}${formatPriceMarketplace(amount)}`;
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        {icon}
        <TypographyLegacy.Caption color={color} weight={weightOf(strong === 'all')} style={styles.words}>
          {label}
        </TypographyLegacy.Caption>
        {control}
      </View>
      <TypographyLegacy.Caption color={color} weight={weightOf(Boolean(strong))}>
        {shown}
      </TypographyLegacy.Caption>
    </View>
  );
}

export const PriceSeparator = () => <View style={styles.separator} />;

/** The look of every box of prices. */
export const styles = StyleSheet.create({
  box: {
    gap: gridUnits(1),
    padding: gridUnits(2),
    borderWidth: 1,
    borderColor: COLORS.SURFACE[400],
    borderRadius: gridUnits(1.5),
    backgroundColor: COLORS.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gridUnits(1) },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: gridUnits(0.75) },
  words: { flexShrink: 1 },
  separator: { height: 1, backgroundColor: COLORS.SURFACE[400] },
});
