import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';

/** Phones dash only a border that runs all around: this shows the top of one. */
export const DashedLine = () => (
  <View style={styles.window}>
    <View style={styles.box} />
  </View>
);

const styles = StyleSheet.create({
  window: { height: 1, overflow: 'hidden' },
  box: { height: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: COLORS.SURFACE[500] },
});
