import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

export const LineSeparator = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.line, style]} />;

const styles = StyleSheet.create({
  line: { width: '100%', height: gridUnits(0.25), backgroundColor: COLORS.PRIMARY[200] },
});
