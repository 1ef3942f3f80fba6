import { StyleSheet, View } from 'react-native';
import { COLORS } from '../tokens/colors';

interface BottomBarProps {
  /** Of the line that shows while the field has focus or an error. */
  backgroundColor?: string;
  hasFocus?: boolean;
  error?: boolean;
  disabled?: boolean;
}

/** The underline of a field. */
export function BottomBar({ backgroundColor, hasFocus, error, disabled }: BottomBarProps) {
  return (
    <View style={styles.box}>
      <View style={[styles.base, { backgroundColor: disabled ? COLORS.SURFACE[100] : COLORS.SURFACE[600] }]} />
      <View style={[styles.line, { backgroundColor, width: hasFocus || error ? '100%' : 0 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: 2, alignItems: 'center' },
  base: { width: '100%', height: 1 },
  line: { position: 'absolute', top: 0, height: 2 },
});
