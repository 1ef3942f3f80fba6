import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

interface StepperProps extends ViewProps {
  /** Of the current step, from 0. */
  index: number;
  steps: number;
}

/** Whole percent of the way, the current step included. */
const stepProgress = (index: number, steps: number) => Math.min(Math.round(((index + 1) * 100) / steps), 100);

export function Stepper({ index, steps, style, ...others }: StepperProps) {
  const { t } = useTranslation();
  const percent = stepProgress(index, steps);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t.common.step(Math.min(index + 1, steps), steps)}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      {...others}
      style={[styles.track, style]}
    >
      <View style={[styles.fill, { width: `${percent}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: gridUnits(0.75), borderRadius: 3, overflow: 'hidden', backgroundColor: COLORS.PRIMARY[100] },
  fill: { height: '100%', backgroundColor: COLORS.PRIMARY[500] },
});
