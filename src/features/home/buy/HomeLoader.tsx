import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { BaseLoader } from '@/components/loading/BaseLoader';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useTranslation } from '@/texts/TranslationProvider';

/** In grid units: the banners, the categories, the brands. */
const HEIGHTS = [24, 25, 30];

export function HomeLoader() {
  const { t } = useTranslation();
  return (
    <BaseLoader
      loader={(pulse) => (
        <View accessible role="progressbar" aria-label={t.common.loading} style={styles.screen}>
          {HEIGHTS.map((height) => (
            <Animated.View key={height} style={[{ height: gridUnits(height) }, pulse]} />
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: gridUnits(2),
    paddingTop: gridUnits(3),
    paddingHorizontal: gridUnits(2),
    overflow: 'hidden',
    backgroundColor: COLORS.SURFACE[100],
  },
});
