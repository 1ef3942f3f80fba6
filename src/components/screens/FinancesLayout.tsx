import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ViewAvoidingKeyboard } from '../layout/ViewAvoidingKeyboard';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

/** The frame of the financing screens: a white card that fills a page of the brand colour. */
export const FinancesLayout = ({ children }: { children?: ReactNode }) => (
  <View style={stylesFinancesLayout.container}>
    <View style={stylesFinancesLayout.card}>
      <ViewAvoidingKeyboard>{children}</ViewAvoidingKeyboard>
    </View>
  </View>
);

export const stylesFinancesLayout = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLORS.PRIMARY[600] },
  card: {
    flex: 1,
    borderTopLeftRadius: gridUnits(2),
    borderTopRightRadius: gridUnits(2),
    backgroundColor: COLORS.SURFACE[100],
  },
});
