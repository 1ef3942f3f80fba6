import { useKeyboard } from '@/ports/accessors';
import { Touchable, type TouchableProps } from '../buttons/Touchable';

interface ChoiceFieldProps extends TouchableProps {
  /** What a screen reader calls the field. */
  label?: string;
  /** What is chosen, or what stands in its place. */
  text: string;
  /** What is wrong with it, for a screen reader that comes to it. */
  errorText?: string;
  onPress: () => void;
}

/** A field that is not typed in: a touch opens what there is to choose from. */
export function ChoiceField({ label, text, errorText, onPress, ...others }: ChoiceFieldProps) {
  const { keyboard } = useKeyboard();
  return (
    <Touchable
      role="combobox"
      aria-label={label ?? text}
      accessibilityValue={{ text }}
      aria-invalid={Boolean(errorText)}
      accessibilityHint={errorText}
      {...others}
      aria-haspopup="dialog"
      // The choices cover it: whoever can come to it finds it closed.
      aria-expanded={false}
      onPress={() => {
        // That of the field before would leave the choices no room.
        keyboard.dismiss();
        onPress();
      }}
    />
  );
}
