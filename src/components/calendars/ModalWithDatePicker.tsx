import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '../tokens/colors';
import { DatePickerBase, type DatePickerBaseProps } from './DatePickerBase';
import { VerticalDatePicker } from './VerticalDatePicker';

export enum DatePickerModes {
  /** A month, day by day. */
  DEFAULT,
  /** Three wheels. */
  VERTICAL,
}

export interface ModalWithDatePickerProps extends DatePickerBaseProps {
  visible: boolean;
  onClose: () => void;
  mode?: DatePickerModes;
}

export function ModalWithDatePicker({
  visible,
  onClose,
  mode = DatePickerModes.DEFAULT,
  ...picker
}: ModalWithDatePickerProps) {
  return (
    <Modal visible={visible} transparent animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <View style={styles.screen}>
        <Pressable onPress={onClose} style={styles.backdrop} />
        {mode === DatePickerModes.VERTICAL ? (
          <VerticalDatePicker {...picker} onClose={onClose} />
        ) : (
          <DatePickerBase {...picker} />
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.TRANSPARENT_BACKGROUND[2] },
});
