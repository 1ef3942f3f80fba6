import { StyleSheet } from 'react-native';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import { Touchable } from '../buttons/Touchable';

interface HeaderButtonProps {
  icon: TablerIconName;
  /** What a screen reader says. */
  label: string;
  color: string;
  onPress?: () => void;
}

/** An icon in a touch area as high as the bar. */
export const HeaderButton = ({ icon, label, color, onPress }: HeaderButtonProps) => (
  <Touchable aria-label={label} onPress={onPress} style={styles.button}>
    <TablerIcon name={icon} color={color} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { width: gridUnits(6), height: gridUnits(6), alignItems: 'center', justifyContent: 'center' },
});
