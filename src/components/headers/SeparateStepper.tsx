import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';

export interface SeparateStepperProps extends ViewProps {
  /** Of the current step, from 0. */
  index: number;
  steps: number;
  label?: string;
  /** "2 de 3" above the bars. */
  withCounter?: boolean;
}

const Caption = ({ children }: { children: string }) => (
  <TypographyLegacy.CaptionSmall
    weight={FontWeight.SEMI_BOLD}
    color={FontColor.SURFACE600}
    alignment={FontAlignment.CENTER}
  >
    {children}
  </TypographyLegacy.CaptionSmall>
);

/** One bar for each step, lit up to the current one. */
export function SeparateStepper({ index, steps, label, withCounter, style, ...others }: SeparateStepperProps) {
  const { t } = useTranslation();
  return (
    <View {...others} style={[styles.column, style]}>
      {withCounter && <Caption>{t.common.stepCounter(index + 1, steps)}</Caption>}
      {label ? <Caption>{label}</Caption> : null}
      <View
        accessible
        role="progressbar"
        aria-label={t.common.step(index + 1, steps)}
        aria-valuemin={0}
        aria-valuemax={steps}
        aria-valuenow={index + 1}
        style={styles.bars}
      >
        {Array.from({ length: steps }, (_, position) => (
          <View key={position} style={[styles.bar, position <= index && styles.lit]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: gridUnits(2) },
  bars: { flexDirection: 'row' },
  bar: {
    width: gridUnits(6),
    height: gridUnits(0.6),
    marginHorizontal: gridUnits(0.3),
    borderRadius: 3,
    backgroundColor: COLORS.SURFACE[300],
  },
  lit: { backgroundColor: COLORS.PRIMARY[500] },
});
