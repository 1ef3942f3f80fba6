import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { gridUnits } from '@/components/tokens/gridUnits';

/** A page to read from top to bottom. `gap` is the points between its blocks. */
export const ScrollingPage = ({ children, gap = gridUnits(2) }: { children: ReactNode; gap?: number }) => (
  <SafeAreaScreen withoutBottomOffset={false}>
    <ScrollView tabIndex={0} contentContainerStyle={[styles.content, { gap }]}>
      {children}
    </ScrollView>
  </SafeAreaScreen>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, padding: gridUnits(2) } });
