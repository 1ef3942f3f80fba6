import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeArea } from '@/ports/accessors';
import { ViewAvoidingKeyboard } from '../layout/ViewAvoidingKeyboard';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

/** The frame of the financing screens: a white card that fills a page of the brand colour. */
export function FinancesLayout({ children }: { children?: ReactNode }) {
  const { bottom } = useSafeArea();
  return (
    <View style={stylesFinancesLayout.container}>
      <View style={stylesFinancesLayout.card}>
        <ViewAvoidingKeyboard>{children}</ViewAvoidingKeyboard>
        {/* Under the phone's own bar. Out here the keyboard covers it, and leaves its room to what is typed in. */}
        <View style={{ height: bottom, backgroundColor: COLORS.SURFACE[100] }} />
      </View>
    </View>
  );
}

export const stylesFinancesLayout = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLORS.PRIMARY[600] },
  card: {
    flex: 1,
    borderTopLeftRadius: gridUnits(2),
    borderTopRightRadius: gridUnits(2),
    backgroundColor: COLORS.SURFACE[100],
  },
});
