import { StyleSheet, View } from 'react-native';
import { brandSpinner } from '../../assets/animations/spinner';
import { useAnimationComponent } from '../../ports/accessors';
import { gridUnits } from '../tokens/gridUnits';

export const LOADER_TEST_ID = 'loader-container';

/** Stands in a sheet until its body has data. */
export function LoaderBottomSheet() {
  const { Animation } = useAnimationComponent();
  return (
    <View testID={LOADER_TEST_ID} role="progressbar" aria-busy style={styles.box}>
      <Animation source={brandSpinner} loop style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: gridUnits(4), height: gridUnits(4) },
});
