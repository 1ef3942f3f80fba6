import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { BaseLoader } from '@/components/loading/BaseLoader';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useTranslation } from '@/texts/TranslationProvider';

/** Pulsing blocks, by their heights in grid units. */
function Placeholders({ heights }: { heights: (number | 'steps')[] }) {
  const { t } = useTranslation();
  return (
    <BaseLoader
      loader={(pulse) => (
        <View accessible role="progressbar" aria-label={t.common.loading} style={styles.page}>
          {heights.map((height, index) =>
            height === 'steps' ? (
              <View key={index} style={styles.steps}>
                {[styles.step, styles.link, styles.step, styles.link, styles.step].map((shape, place) => (
                  <Animated.View key={place} style={[shape, pulse]} />
                ))}
              </View>
            ) : (
              <Animated.View key={index} style={[{ height: gridUnits(height) }, height <= 2 && styles.title, pulse]} />
            ),
          )}
        </View>
      )}
    />
  );
}

export const OrdersListLoader = () => <Placeholders heights={[17.25, 17.25, 17.25, 17.25]} />;

export const OrderDetailLoader = () => <Placeholders heights={[2, 'steps', 2, 10, 10, 2, 16, 4.5, 4.5, 4.5]} />;

const styles = StyleSheet.create({
  page: { flex: 1, gap: gridUnits(1.5), padding: gridUnits(2), overflow: 'hidden', backgroundColor: COLORS.WHITE },
  title: { width: '40%' },
  steps: { flexDirection: 'row', alignItems: 'center' },
  step: { width: gridUnits(3), height: gridUnits(3) },
  link: { flex: 1, height: 6 },
});
