import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';

interface PickerActionsProps {
  /** Of the button that takes the choice over. */
  title: string;
  onConfirm: () => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The two buttons below what there is to choose from. */
export function PickerActions({ title, onConfirm, onClose, style }: PickerActionsProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.row, style]}>
      <Button.Tertiary
        small
        title={t.common.close}
        color={COLORS.PRIMARY[500]}
        onPress={onClose}
        style={styles.button}
      />
      <Button.Primary small title={title} onPress={onConfirm} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: gridUnits(1), paddingVertical: gridUnits(1) },
  button: { minWidth: '45%' },
});
