/*
 * Shows a bar for typing a quantity while its owner says that it is open. The owner holds the
 * text: each edit goes up to it and comes back as the value. Accepting or hiding the keyboard ends
 * in the owner's onClose by way of the keyboard, while cancelling calls it directly.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TextField } from '@/components/textFields/TextField';
import { useKeyboardAppearance } from '@/components/textFields/useKeyboardAppearance';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { digitsOf } from '@/domain/text';
import { useKeyboard } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/** Digits. */
const LONGEST = 4;

interface QuantityUpdaterProps {
  /** In packs. */
  value: string;
  open: boolean;
  onClose: () => void;
  /** Each edit. */
  onUpdateValue: (text: string) => void;
  /** What was confirmed. */
  onUpdateQuantity: (text: string) => void;
}

/** A bar above the keyboard in which a quantity is typed. It goes with the keyboard. */
export const QuantityUpdater = (props: QuantityUpdaterProps) => (props.open ? <OpenUpdater {...props} /> : null);

/**
 * Mounted only while open, so each opening starts with fresh effects and a newly focused field.
 */
function OpenUpdater({ value, onClose, onUpdateValue, onUpdateQuantity }: QuantityUpdaterProps) {
  const { t } = useTranslation();
  const { keyboard } = useKeyboard();
  const { isKeyboardInView } = useKeyboardAppearance();
  // Lets the cleanup below call the newest onClose without the effect running again whenever the
  // owner passes a new function.
  const close = useEffectEvent(onClose);
  // The close sits in the cleanup, so it runs when the keyboard goes from shown to hidden, or when
  // the bar is unmounted with the keyboard up. Before the keyboard has come up nothing is armed,
  // and the bar does not close at once.
  useEffect(() => (isKeyboardInView ? () => close() : undefined), [isKeyboardInView]);
  useEffect(() => () => keyboard.dismiss(), [keyboard]);

  function accept() {
    keyboard.dismiss();
    // An empty field counts as one pack.
    onUpdateQuantity(value || '1');
  }

  // A text over the limit is not reported: 1234 reaches the owner, 12345 does not, and the value
  // stays as it was.
  return (
    <View style={styles.bar}>
      <Button.Tertiary small transparent title={t.common.cancel} onPress={onClose} />
      <TextField.Quantity
        autoFocus
        label={t.quantityControls.quantity}
        textAlign="center"
        clean={digitsOf}
        value={value}
        onChangeText={(digits) => digits.length <= LONGEST && onUpdateValue(digits)}
        style={styles.field}
      />
      <Button.Tertiary small transparent title={t.common.accept} onPress={accept} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: gridUnits(9),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: COLORS.PRIMARY[500],
    backgroundColor: COLORS.SURFACE[200],
  },
  field: { flex: 1 },
});
