import { useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeArea } from '@/ports/accessors';
import { COLORS } from '../tokens/colors';
import { letDoubleTapPass } from './TouchGround';

interface SafeAreaScreenProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The content starts below the phone's status bar. */
  withTopOffset?: boolean;
  /** Only when false does the content end above the phone's bottom edge. */
  withoutBottomOffset?: boolean;
  backgroundColor?: string;
}

/** The outer container of a screen; its colour reaches the edges of the phone. */
export function SafeAreaScreen({
  children,
  style,
  withTopOffset = false,
  withoutBottomOffset = true,
  backgroundColor = COLORS.SURFACE[100],
}: SafeAreaScreenProps) {
  const { top, bottom } = useSafeArea();
  useLayoutEffect(letDoubleTapPass, []);
  return (
    <View
      style={[
        styles.full,
        { backgroundColor, paddingTop: withTopOffset ? top : 0, paddingBottom: withoutBottomOffset ? 0 : bottom },
      ]}
    >
      <View style={[style, styles.full]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ full: { flex: 1 } });
