import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { launchAnimation } from '@/assets/animations/launch';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useFonts } from '@/components/typography/fonts';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { releaseChannel, releaseChannelIsProduction } from '@/config/releaseChannel';
import { settings } from '@/config/settings';
import { LaunchScreenFlowScreen } from '@/navigation/routes';
import { getPlatform } from '@/platform/getPlatform';
import { useAnalytics, useAnimationComponent, useClock, useSafeArea } from '@/ports/accessors';
import { useHomeReads } from '@/state/home';
import { useOnce } from '@/state/hooks/useOnce';
import { useRequestPermission } from '@/state/remoteConfiguration';
import { useTranslation } from '@/texts/TranslationProvider';
import { useLaunch } from './useLaunch';

const SHORTEST_LAUNCH = 2500;

const channelLabel = () => {
  const channel = releaseChannel();
  return releaseChannelIsProduction(channel) ? undefined : (channel ?? 'NoEnv');
};

/** Stands while the application finds out where its user belongs. */
export function LaunchScreen() {
  const { t } = useTranslation();
  const { Animation } = useAnimationComponent();
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeArea();
  // The start does not wait for the fonts; its texts and the screens after it do.
  const hasFonts = useFonts();
  const leadsHome = useLaunch(useShortestLaunch() && hasFonts);

  const lines = [t.help.tolvekVersion(settings.VERSION ?? ''), settings.GITHUB_SHA, channelLabel()].filter(Boolean);
  const scale = getPlatform().isIOS ? 1.3 : 1.4;
  return (
    <View style={styles.screen} testID="launch">
      {leadsHome && <HomeReads />}
      <Animation source={launchAnimation} loop={false} style={{ width, height, transform: [{ scale }] }} />
      <View style={[styles.lines, { marginBottom: bottom }]}>
        {hasFonts &&
          lines.map((line) => (
            <TypographyLegacy.Caption key={line} color={FontColor.LIGHT} alignment={FontAlignment.CENTER}>
              {line}
            </TypographyLegacy.Caption>
          ))}
      </View>
    </View>
  );
}

/** A component, since the start does not load what it asks for later. The home tells what failed. */
function HomeReads() {
  useHomeReads();
  return null;
}

function useShortestLaunch() {
  const { analytics } = useAnalytics();
  const { clock } = useClock();
  const { requestPermission } = useRequestPermission();
  const [isOver, setIsOver] = useState(false);

  useOnce(() => {
    void analytics.setCurrentScreen(LaunchScreenFlowScreen.LAUNCH_SCREEN);
    void requestPermission().catch(() => undefined);
    void clock.sleep(SHORTEST_LAUNCH).then(() => setIsOver(true));
  });
  return isOver;
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.PRIMARY[500] },
  lines: { position: 'absolute', left: 0, right: 0, bottom: gridUnits(3) },
});
