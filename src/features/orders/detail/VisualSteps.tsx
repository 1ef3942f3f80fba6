import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '@/components/tokens/TablerIcon';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { OrderVisualStep } from '@/domain/marketplace/OrderVisualStep';

interface VisualStep {
  value: OrderVisualStep;
  label: string;
  icon: TablerIconName;
  description: string;
}

interface VisualStepsProps {
  steps: VisualStep[];
  currentValue?: OrderVisualStep;
  style?: StyleProp<ViewStyle>;
}

const CIRCLE = 24;
const POINTER = 16;

function getLabelPositionProps(index: number, last: number, iconLeft?: number) {
  if (index === last) return { alignSelf: 'flex-end' } as const;
  return { marginLeft: index === 0 || iconLeft === undefined ? 0 : iconLeft - 27.5 };
}

export function VisualSteps({ steps, currentValue, style }: VisualStepsProps) {
  const [width, setWidth] = useState<number>();
  const index = steps.findIndex(({ value }) => value === currentValue);
  const current = steps[index];
  if (!current) return null;

  const last = steps.length - 1;
  const percent = ((index + 1) * 100) / steps.length;
  return (
    <View style={style}>
      <TypographyLegacy.CaptionSemiBold
        color={FontColor.PRIMARY}
        style={getLabelPositionProps(index, last, width && ((width - CIRCLE) * index) / last)}
      >
        {current.label}
      </TypographyLegacy.CaptionSemiBold>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.icons}>
        <View style={styles.bar} />
        <View
          accessible
          role="progressbar"
          aria-label={current.label}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={percent}
          style={[styles.bar, styles.reached, { width: `${percent}%` }]}
        />
        {steps.map(({ value, icon }, place) => (
          <View key={value} style={[styles.circle, place <= index && styles.reached]}>
            <TablerIcon name={icon} size={16} color={COLORS.SURFACE[place <= index ? 100 : 600]} />
          </View>
        ))}
      </View>
    </View>
  );
}

/** What the current step means, pointing up at its icon. */
export function StepDescription({ steps, currentValue }: VisualStepsProps) {
  const index = steps.findIndex(({ value }) => value === currentValue);
  const current = steps[index];
  if (!current) return null;

  const last = steps.length - 1;
  const shift = index === 0 ? POINTER / 4 : -POINTER / 4 - (index === last ? POINTER : 0);
  return (
    <View>
      <View style={[styles.pointer, { left: `${(index * 100) / last}%`, marginLeft: shift }]} />
      <View style={[styles.bubble, styles.reached]}>
        <TypographyLegacy.CaptionSmall
          color={FontColor.WHITE}
          weight={FontWeight.SEMI_BOLD}
          alignment={FontAlignment.CENTER}
        >
          {current.description}
        </TypographyLegacy.CaptionSmall>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: gridUnits(0.5) },
  bar: {
    position: 'absolute',
    bottom: 9,
    width: '100%',
    height: 6,
    borderRadius: 3,
    backgroundColor: COLORS.SURFACE[400],
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.SURFACE[400],
  },
  reached: { backgroundColor: COLORS.PRIMARY[400] },
  pointer: {
    width: POINTER,
    borderLeftWidth: POINTER / 2,
    borderRightWidth: POINTER / 2,
    borderBottomWidth: POINTER / 2,
    borderColor: COLORS.TRANSPARENT,
    borderBottomColor: COLORS.PRIMARY[400],
  },
  bubble: { padding: gridUnits(1), borderRadius: gridUnits(0.5) },
});
