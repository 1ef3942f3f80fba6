import { StyleSheet, View } from 'react-native';
import { TypographyLegacy } from '../typography/TypographyLegacy';

interface AmountRowProps {
  label: string;
  /** As it is written; without it the label stands alone. */
  amount?: string;
  /** A `FontColor`, as the next one. */
  color?: number;
  /** Default: that of the amount. */
  labelColor?: number;
}

/** One line of a sale's breakdown. */
export const AmountRow = ({ label, amount, color, labelColor = color }: AmountRowProps) => (
  <View accessible style={styles.row}>
    <TypographyLegacy.Caption color={labelColor}>{label}</TypographyLegacy.Caption>
    {amount !== undefined && (
      <TypographyLegacy.CaptionSemiBold color={color}>{amount}</TypographyLegacy.CaptionSemiBold>
    )}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });
