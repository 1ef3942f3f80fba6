import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNetworkService, useSafeArea } from '../../ports/accessors';
import { useNetworkContext } from '../../state/network';
import { StatusBarStyle, useStatusBarContext } from '../statusBar/StatusBarProvider';
import { COLORS } from '../tokens/colors';
import { NoNetwork } from './NoNetwork';

/** While the phone is offline a panel covers the screens. They keep their place and what was typed into them. */
export function NetWorkChecker({ children }: { children: ReactNode }) {
  const { networkService } = useNetworkService();
  const { isConnected, updateConnection } = useNetworkContext();
  const { top } = useSafeArea();

  useEffect(
    () => networkService.addNetworkEventListener((state) => updateConnection(state.isConnected)),
    [networkService, updateConnection],
  );
  useOfflineStatusBar(isConnected);

  return (
    <View style={styles.full}>
      {!isConnected && (
        <>
          <View style={{ height: top, backgroundColor: COLORS.PRIMARY[500] }} />
          <NoNetwork />
        </>
      )}
      <View style={isConnected ? styles.full : styles.hidden}>{children}</View>
    </View>
  );
}

/** The bar turns to the brand's colour and back to what it was. */
function useOfflineStatusBar(isConnected: boolean) {
  const { state, setColor, setStyle } = useStatusBarContext();
  const current = useRef(state);
  useEffect(() => {
    current.current = state;
  });

  useEffect(() => {
    if (isConnected) return undefined;
    const { color, style } = current.current;
    setColor(COLORS.PRIMARY[500]);
    setStyle(StatusBarStyle.LIGHT_CONTENT);
    return () => {
      setColor(color);
      setStyle(style);
    };
  }, [isConnected, setColor, setStyle]);
}

const styles = StyleSheet.create({ full: { flex: 1 }, hidden: { display: 'none' } });
