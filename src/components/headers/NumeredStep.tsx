import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';

interface NumeredStepProps {
  number: 1 | 2 | 3 | 4;
  title: string;
  subtitle?: string;
  style?: StyleProp<ViewStyle>;
}

/** One numbered line of an instruction. */
export const NumeredStep = ({ number, title, subtitle, style }: NumeredStepProps) => (
  <View style={[style, styles.row]}>
    <TablerIcon
      name={`number-${number}`}
      aria-label={String(number)}
      size={gridUnits(2.5)}
      color={COLORS.PRIMARY[500]}
      style={styles.number}
    />
    <View style={styles.texts}>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{title}</TypographyLegacy.Paragraph>
      {!!subtitle && <TypographyLegacy.Caption color={FontColor.MEDIUM}>{subtitle}</TypographyLegacy.Caption>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  number: { marginTop: gridUnits(0.25), marginRight: gridUnits(1) },
  texts: { flex: 1 },
});
