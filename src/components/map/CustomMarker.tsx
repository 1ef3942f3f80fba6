import { StyleSheet, View, type ViewStyle } from 'react-native';
import { favicon } from '@/assets/logo/logo';
import { COLORS } from '../tokens/colors';
import { Elevations } from '../tokens/elevations';
import { Picture } from '../pictures/Picture';

/** The pin of an address on a map. */
export const CustomMarker = ({ selected = false }: { selected?: boolean }) => (
  <View style={[disc(selected ? 32 : 24), styles.ring]}>
    <View style={[disc(selected ? 30 : 18), { backgroundColor: COLORS.PRIMARY[selected ? 500 : 300] }]}>
      {selected && <Picture source={favicon} style={styles.icon} />}
    </View>
  </View>
);

const disc = (size: number): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  alignItems: 'center',
  justifyContent: 'center',
});

const styles = StyleSheet.create({
  ring: { backgroundColor: COLORS.SURFACE[100], ...Elevations.level2 },
  icon: { width: 18, height: 18 },
});
