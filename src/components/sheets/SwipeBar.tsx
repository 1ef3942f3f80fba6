import { StyleSheet, View } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

export const SwipeBar = () => <View style={styles.bar} />;

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: gridUnits(6),
    height: gridUnits(0.5),
    marginTop: gridUnits(1.5),
    borderRadius: gridUnits(0.25),
    backgroundColor: COLORS.SURFACE[400],
  },
});
