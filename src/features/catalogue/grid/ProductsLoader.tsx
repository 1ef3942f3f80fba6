/*
 * Shows pulsing blocks in the place of a products grid that is still loading. The loader hands one
 * pulse style to the control and the blocks, so that they beat together.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Grid } from '@/components/layout/Grid';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { BaseLoader } from '@/components/loading/BaseLoader';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * Four blocks; the numbers serve only as items for the grid.
 */
const BLOCKS = [0, 1, 2, 3];

export function ProductsLoader() {
  const { t } = useTranslation();
  // Four of the six units are the screen's padding, two on each side, which leaves two more to
  // spare. If 300 points remain, a block is 150 wide and 225 high.
  const width = (useWindowDimensions().width - gridUnits(6)) / 2;
  return (
    <SafeAreaScreen style={styles.screen}>
      <BaseLoader
        loader={(pulse) => (
          <View role="progressbar" accessible aria-label={t.common.loadingItems}>
            <Animated.View style={[pulse, styles.control]} />
            <Grid items={BLOCKS} renderItem={() => <Animated.View style={[pulse, { width, height: 1.5 * width }]} />} />
          </View>
        )}
      />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: gridUnits(2), overflow: 'hidden' },
  control: { alignSelf: 'flex-end', width: gridUnits(14), height: gridUnits(4), marginBottom: gridUnits(1) },
});
