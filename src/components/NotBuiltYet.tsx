/*
 * Fills in for a screen by naming the route and offering a way back. Outside the production
 * channel it also lists the navigation steps of the current, home and root flows, so that a tester
 * can move on from here. `NotBuiltYet` gathers the flows and `Steps` turns their functions into
 * pressable rows.
 */
import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { releaseChannel, releaseChannelIsProduction } from '@/config/releaseChannel';
import type { NavigationKey } from '@/navigation/flows';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from './buttons/Button';
import { HybridPressable } from './buttons/HybridPressable';
import { SafeAreaScreen } from './layout/SafeAreaScreen';
import { COLORS } from './tokens/colors';
import { gridUnits } from './tokens/gridUnits';
import { TablerIcon } from './tokens/TablerIcon';
import { FontAlignment, FontColor, TypographyLegacy } from './typography/TypographyLegacy';

/** Stands on a route whose screen is still to come. Builds for trying offer the steps that lead on. */
export function NotBuiltYet({ flowKey = 'HOME' }: { flowKey?: NavigationKey }) {
  const { t } = useTranslation();
  const { name } = useRoute();
  // The current flow can be absent, in which case an empty object takes its place below and adds
  // no steps. The flows are passed with the current one first, which decides whose step is kept
  // when names clash.
  const { rootFlow, homeFlow, currentFlow } = useNavigation(flowKey);

  return (
    <SafeAreaScreen withTopOffset>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.notice}>
          <TablerIcon name="clock" size={gridUnits(6)} color={COLORS.PRIMARY[500]} />
          <TypographyLegacy.H4 alignment={FontAlignment.CENTER}>{t.notBuiltYet.title}</TypographyLegacy.H4>
          <TypographyLegacy.Caption
            role="heading"
            color={FontColor.MEDIUM}
            alignment={FontAlignment.CENTER}
            style={styles.name}
          >
            {name}
          </TypographyLegacy.Caption>
          {rootFlow.canGoToPreviousScreen() && (
            <Button.Secondary small title={t.common.return} onPress={rootFlow.goToPreviousScreen} />
          )}
        </View>
        {!releaseChannelIsProduction(releaseChannel()) && <Steps flows={[currentFlow ?? {}, homeFlow, rootFlow]} />}
      </ScrollView>
    </SafeAreaScreen>
  );
}

/** Of steps with the same name, the first flow's. */
function Steps({ flows }: { flows: object[] }) {
  const { t } = useTranslation();
  // Keeps the functions, leaves out `canGoToPreviousScreen` because it answers a question and
  // leads nowhere, then drops repeated names. If the current and root flows both have
  // `goToPreviousScreen`, the current flow's stays, as `findIndex` finds it first. The function
  // filter must run before the last one; otherwise a plain value in an earlier flow would push out
  // a later flow's function of the same name.
  const steps = flows
    .flatMap((flow) => Object.entries(flow))
    .filter(([step, take]) => typeof take === 'function' && step !== 'canGoToPreviousScreen')
    .filter(([step], index, all) => all.findIndex(([other]) => other === step) === index);

  // Steps are called with an empty object, so one that destructures its parameters does not throw
  // but finds each of them undefined. They are also called detached from their flow and must not
  // depend on `this`. The names can serve as keys because repeats are already gone.
  return (
    <View>
      <TypographyLegacy.CaptionSemiBold style={styles.title}>{t.notBuiltYet.steps}</TypographyLegacy.CaptionSemiBold>
      {steps.map(([step, take]) => (
        <HybridPressable key={step} focusColor={COLORS.PRIMARY[100]} onPress={() => take({})} style={styles.step}>
          <TypographyLegacy.CaptionSmall style={styles.stepName}>{step}</TypographyLegacy.CaptionSmall>
          <TablerIcon name="chevron-right" size={gridUnits(2)} color={COLORS.SURFACE[600]} />
        </HybridPressable>
      ))}
    </View>
  );
}

/**
 * `name` stretches against the centring of `notice`, so that a long route name has the full width
 * to wrap in. `minWidth: 0` on `stepName` lets a long step name shrink instead of pushing the
 * chevron out of the row.
 */
const styles = StyleSheet.create({
  content: { padding: gridUnits(2), paddingBottom: gridUnits(6) },
  notice: { alignItems: 'center', gap: gridUnits(1), paddingVertical: gridUnits(5) },
  name: { alignSelf: 'stretch' },
  title: { marginBottom: gridUnits(1) },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: gridUnits(6),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.SURFACE[400],
  },
  stepName: { flex: 1, minWidth: 0 },
});
