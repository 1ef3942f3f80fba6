import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { Scrim } from '../modals/Scrim';
import { LEAVING, useIsDrawn } from '../modals/useIsDrawn';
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
  const { t } = useTranslation();
  if (!useIsDrawn(visible)) return null;
  return (
    <Scrim
      isVisible={visible}
      duration={LEAVING}
      label={t.basketCheckout.bottomSheetDatePicker.otherTitle}
      onBack={onClose}
      style={styles.screen}
    >
      <View style={styles.picker}>
        {mode === DatePickerModes.VERTICAL ? (
          <VerticalDatePicker {...picker} onClose={onClose} />
        ) : (
          <DatePickerBase {...picker} />
        )}
      </View>
      <Pressable role="button" aria-label={t.common.exit} onPress={onClose} style={StyleSheet.absoluteFill} />
    </Scrim>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.TRANSPARENT_BACKGROUND[2] },
  picker: { zIndex: 1, maxWidth: '95%', pointerEvents: 'box-none' },
});
