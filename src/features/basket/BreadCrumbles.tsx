import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

const PLACES = ['flex-start', 'center', 'flex-end'] as const;
const LAST = 2;

interface BreadCrumblesProps {
  step: 0 | 1 | 2;
  completedSteps?: number[];
}

/** How far the checkout has come. */
export function BreadCrumbles({ step, completedSteps = [] }: BreadCrumblesProps) {
  const { t } = useTranslation();
  const { breadCrumbs } = t.basketCheckout;
  const name = `${t.common.step(step + 1, breadCrumbs.length)}: ${breadCrumbs[step]!.title}`;
  return (
    <View accessible role="img" aria-label={name} style={styles.bar}>
      {breadCrumbs.map(({ title }, index) => {
        const isDone = index !== LAST && completedSteps.includes(index);
        const isActive = isDone || index === step;
        const fill = { backgroundColor: isActive ? COLORS.SUCCESS[500] : COLORS.SURFACE[400] };
        return (
          <View key={title} style={[styles.column, { alignItems: PLACES[index] }]}>
            <TypographyLegacy.CaptionSmall
              weight={FontWeight.SEMI_BOLD}
              color={isActive ? FontColor.SUCCESS : FontColor.MEDIUM}
            >
              {title}
            </TypographyLegacy.CaptionSmall>
            <View style={[styles.line, fill]} />
            <View style={[styles.marker, fill]}>
              {isDone ? (
                <TablerIcon name="check" size={14} color={COLORS.WHITE} />
              ) : (
                <TypographyLegacy.CaptionSmall
                  weight={FontWeight.SEMI_BOLD}
                  color={index === step ? FontColor.WHITE : FontColor.MEDIUM}
                >
                  {index + 1}
                </TypographyLegacy.CaptionSmall>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const MARKER = 20;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: gridUnits(2), paddingVertical: gridUnits(1) },
  column: { flex: 1, gap: gridUnits(0.5) },
  line: { position: 'absolute', left: 0, right: 0, bottom: MARKER / 2 - 1.5, height: 3 },
  marker: { width: MARKER, height: MARKER, borderRadius: MARKER / 2, alignItems: 'center', justifyContent: 'center' },
});
