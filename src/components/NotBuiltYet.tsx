import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { releaseChannel, releaseChannelIsProduction } from '../config/releaseChannel';
import { useNavigation } from '../ports/accessors';
import { Button } from './buttons/Button';
import { COLORS } from './tokens/colors';
import { gridUnits } from './tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from './typography/TypographyLegacy';

/** Stands on a route whose screen is still to come. Builds for trying offer the steps that lead on. */
export function NotBuiltYet({ flowKey = '' }: { flowKey?: string }) {
  const { name } = useRoute();
  const { rootFlow, homeFlow, currentFlow } = useNavigation(flowKey);
  const steps = releaseChannelIsProduction(releaseChannel())
    ? {}
    : { ...rootFlow, ...homeFlow, ...(currentFlow ?? {}) };

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <TypographyLegacy.H3 role="heading" alignment={FontAlignment.CENTER}>
        {name}
      </TypographyLegacy.H3>
      {Object.entries(steps).map(
        ([step, take]) =>
          typeof take === 'function' && (
            <Button.Tertiary
              key={step}
              small
              title={step}
              onPress={() => (take as (...args: object[]) => void)({}, {})}
            />
          ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.SURFACE[100] },
  content: { padding: gridUnits(2), gap: gridUnits(1) },
});
