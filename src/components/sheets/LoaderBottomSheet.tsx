import { StyleSheet, View } from 'react-native';
import { brandSpinner } from '@/assets/animations/spinner';
import { useAnimationComponent } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { gridUnits } from '../tokens/gridUnits';

export const LOADER_TEST_ID = 'loader-container';

/** Stands in a sheet until its body has data. */
export function LoaderBottomSheet() {
  const { t } = useTranslation();
  const { Animation } = useAnimationComponent();
  return (
    <View testID={LOADER_TEST_ID} accessible role="progressbar" aria-label={t.common.loading} style={styles.box}>
      <Animation source={brandSpinner} loop style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: gridUnits(4), height: gridUnits(4) },
});
