import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '../../texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { CustomDateWheel, type CustomDateWheelProps } from './CustomDateWheel';

export interface Wheel extends CustomDateWheelProps {
  label: string;
}

export interface WheelPickerLayoutProps {
  style?: StyleProp<ViewStyle>;
  /** From left to right. */
  pickers: Wheel[];
  onContinue: () => void;
  onClose: () => void;
}

export function WheelPickerLayout({ style, pickers, onContinue, onClose }: WheelPickerLayoutProps) {
  const { t } = useTranslation();
  return (
    <View style={style}>
      <View style={styles.header}>
        {pickers.map(({ label }) => (
          <TypographyLegacy.Paragraph
            key={label}
            aria-hidden
            weight={FontWeight.BOLD}
            alignment={FontAlignment.CENTER}
            style={styles.column}
          >
            {label}
          </TypographyLegacy.Paragraph>
        ))}
      </View>
      <View style={styles.row}>
        {pickers.map((wheel) => (
          <View key={wheel.label} style={styles.column}>
            <CustomDateWheel {...wheel} />
          </View>
        ))}
      </View>
      <View style={styles.actions}>
        <Button.Tertiary
          small
          title={t.common.close}
          color={COLORS.PRIMARY[500]}
          onPress={onClose}
          style={styles.action}
        />
        <Button.Primary small title={t.common.accept} onPress={onContinue} style={styles.action} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: gridUnits(5),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[300],
  },
  column: { flex: 1 },
  actions: { flexDirection: 'row', justifyContent: 'center', gap: gridUnits(1), marginTop: gridUnits(1) },
  action: { minWidth: '45%' },
});
