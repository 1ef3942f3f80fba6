import { useRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { CustomDateWheel, type CustomDateWheelProps } from './CustomDateWheel';
import { PickerActions } from './PickerActions';

export interface Wheel extends CustomDateWheelProps {
  label: string;
}

interface WheelPickerLayoutProps {
  style?: StyleProp<ViewStyle>;
  /** From left to right. */
  pickers: Wheel[];
  /** Each wheel has told its choice before. */
  onContinue: () => void;
  onClose: () => void;
}

export function WheelPickerLayout({ style, pickers, onContinue, onClose }: WheelPickerLayoutProps) {
  const { t } = useTranslation();
  const settle = useRef<((() => void) | null)[]>([]);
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
      <View style={styles.wheels}>
        {pickers.map((wheel, index) => (
          <View key={wheel.label} style={styles.column}>
            <CustomDateWheel
              {...wheel}
              ref={(settleOne) => {
                settle.current[index] = settleOne;
              }}
            />
          </View>
        ))}
      </View>
      <PickerActions
        title={t.common.accept}
        onConfirm={() => {
          settle.current.forEach((settleOne) => settleOne?.());
          onContinue();
        }}
        onClose={onClose}
        style={styles.actions}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** In a low sheet the wheels lose rows at both ends, and the buttons stay in sight. */
  wheels: { flexDirection: 'row', flexShrink: 1, minHeight: 0, alignItems: 'center', overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: gridUnits(5),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[300],
  },
  column: { flex: 1 },
  /** In the middle of what a high sheet leaves below the wheels. */
  actions: { marginVertical: 'auto' },
});
