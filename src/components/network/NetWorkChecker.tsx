import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { noNetworkPNG } from '@/assets/illustrations/illustrations';
import { holdBackKey } from '@/platform/backKey';
import { keepPicture } from '@/platform/keepPicture';
import { PlatformStatusBar } from '@/platform/statusBar';
import { useKeyboard, useNetworkService, useSafeArea } from '@/ports/accessors';
import { useNetworkContext } from '@/state/network';
import { StatusBarStyle } from '../statusBar/StatusBarProvider';
import { COLORS } from '../tokens/colors';
import { useFonts } from '../typography/fonts';
import { NoNetwork, type NoNetworkProps } from './NoNetwork';

/** While the phone is offline a panel covers the screens. They keep their place and what was typed into them. */
export function NetWorkChecker({ children }: { children: ReactNode }) {
  const { networkService } = useNetworkService();
  const { isConnected, canRetry, updateConnection } = useNetworkContext();

  useEffect(
    () => networkService.addNetworkEventListener((state) => updateConnection(state.isConnected)),
    [networkService, updateConnection],
  );
  useEffect(() => keepPicture(noNetworkPNG), []);

  // Covered, not taken out of the layout: that would cost lists their position and web pages their content.
  return (
    <View style={styles.full}>
      <View collapsable={false} aria-hidden={!isConnected} style={styles.full}>
        {children}
      </View>
      {!isConnected && <Cover onRetry={canRetry ? () => updateConnection(true) : undefined} />}
    </View>
  );
}

/** Has a status bar of its own: when it goes, the bar is the one that the screen below has asked for by then. */
function Cover({ onRetry }: NoNetworkProps) {
  const { keyboard } = useKeyboard();
  const { top } = useSafeArea();
  const hasFonts = useFonts();
  useEffect(() => keyboard.dismiss(), [keyboard]);
  useEffect(holdBackKey, []);

  return (
    <View style={StyleSheet.absoluteFill}>
      <PlatformStatusBar style={StatusBarStyle.LIGHT_CONTENT} color={COLORS.PRIMARY[500]} />
      <View style={{ height: top, backgroundColor: COLORS.PRIMARY[500] }} />
      {hasFonts && <NoNetwork onRetry={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({ full: { flex: 1 } });
