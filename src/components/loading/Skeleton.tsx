import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { BaseLoader } from './BaseLoader';

/** Pulsing blocks, one below the other, where a page will be. Those of an inner list stand side by side. */
export function Skeleton({ blocks, style }: { blocks: (ViewStyle | ViewStyle[])[]; style?: ViewStyle }) {
  const { t } = useTranslation();
  return (
    <BaseLoader
      loader={(pulse) => {
        const draw = (block: ViewStyle, index: number) => <Animated.View key={index} style={[block, pulse]} />;
        return (
          <View accessible role="progressbar" aria-label={t.common.loading} style={[styles.page, style]}>
            {blocks.map((block, index) =>
              Array.isArray(block) ? (
                <View key={index} style={styles.row}>
                  {block.map(draw)}
                </View>
              ) : (
                draw(block, index)
              ),
            )}
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: gridUnits(1.5), padding: gridUnits(2), overflow: 'hidden', backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', alignItems: 'center' },
});
