import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import SkeletonBar from '@/components/loading/SkeletonBar';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useTranslation } from '@/texts/TranslationProvider';

interface PlaceholdersProps {
  /** From the top: the height of each bar, and its width unless it is the whole. */
  bars: [height: number, width?: DimensionValue][];
  children?: ReactNode;
}

/** Bars in the shape of what is being read. */
export function Placeholders({ bars, children }: PlaceholdersProps) {
  const { t } = useTranslation();
  return (
    <View accessible role="progressbar" aria-label={t.common.loading} style={styles.column}>
      {bars.map(([height, width = '100%'], index) => (
        <SkeletonBar key={index} width={width} height={height} />
      ))}
      {children}
    </View>
  );
}

export const equalBars = (count: number, height: number) => Array.from({ length: count }, (): [number] => [height]);

const styles = StyleSheet.create({
  column: { flexShrink: 1, gap: gridUnits(2), padding: gridUnits(2), overflow: 'hidden' },
});
