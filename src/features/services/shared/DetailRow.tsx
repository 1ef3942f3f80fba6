import { StyleSheet, View } from 'react-native';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';

interface DetailRowProps {
  label: string;
  value?: string;
  isStrong?: boolean;
  /** A `FontColor`, of both. */
  color?: number;
}

/** A label at the left and its value at the right; a long value takes more lines and is never cut. */
export function DetailRow({ label, value, isStrong, color }: DetailRowProps) {
  const Text = isStrong ? TypographyLegacy.CaptionSemiBold : TypographyLegacy.Caption;
  return (
    <View accessible style={styles.row}>
      <Text color={color ?? (isStrong ? FontColor.DARK : FontColor.SURFACE700)}>{label}</Text>
      <Text color={color} alignment={FontAlignment.RIGHT} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: gridUnits(2) }, value: { flex: 1, minWidth: 0 } });
