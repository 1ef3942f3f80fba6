import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { BaseLoader } from '@/components/loading/BaseLoader';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useTranslation } from '@/texts/TranslationProvider';

/** Pulsing blocks, one below the other, where a page will be. */
function Skeleton({ blocks }: { blocks: ViewStyle[] }) {
  const { t } = useTranslation();
  return (
    <BaseLoader
      loader={(pulse) => (
        <View role="progressbar" aria-label={t.common.loading} style={styles.page}>
          {blocks.map((block, index) => (
            <Animated.View key={index} style={[block, pulse]} />
          ))}
        </View>
      )}
    />
  );
}

export const CouponsListLoader = () => <Skeleton blocks={[40, 96, 136, 136, 136].map((height) => ({ height }))} />;

export const PaymentLoader = () => (
  <Skeleton
    blocks={[
      { height: 24, width: '55%' },
      { height: 168 },
      { height: 72 },
      { height: 36, width: '60%', alignSelf: 'center' },
    ]}
  />
);

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', gap: gridUnits(2), padding: gridUnits(2) } });
