import type { FieldValues } from 'react-hook-form';
import {
  StyleSheet,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { userCirclePNG } from '@/assets/illustrations/illustrations';
import type { FieldInputProps } from '../textFields/FieldInput';
import { FieldMessage } from '../textFields/FieldMessage';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import { FontColor } from '../typography/TypographyLegacy';
import { edgeColor, FormBox } from './FormBox';
import { useFormField, type FormBinding } from './FormBinding';
import { FormText } from './FormText';
import { shownText } from './shownText';
import { Picture } from '../pictures/Picture';
import { Touchable } from '../buttons/Touchable';

interface InputFormProps<Values extends FieldValues> extends FormBinding<Values> {
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Below the box, while the field has no error. */
  helpText?: string;
  placeholder?: string;
  password?: boolean;
  disabled?: boolean;
  keyboardType?: KeyboardTypeOptions;
  /** The keyboard begins with a capital. */
  firstCapitalLetter?: boolean;
  clean?: FieldInputProps['clean'];
  maxLength?: number;
  /** "user-circle" draws the contact picture. */
  rightIcon?: TablerIconName;
  /** Of the right icon. */
  onPress?: () => void;
  /** What a screen reader calls the icon while it can be pressed. Default: the field's label. */
  rightIconLabel?: string;
  /** The help text is drawn as a success. */
  isValid?: boolean;
  /** In place of the error's own message. */
  errorMessage?: string;
  /** Given to the text input last. */
  textInputProps?: TextInputProps;
  customOnBlur?: () => void;
}

export function InputForm<Values extends FieldValues>({
  name,
  control,
  label,
  style,
  helpText,
  placeholder = '',
  password = false,
  disabled = false,
  keyboardType = 'default',
  firstCapitalLetter,
  clean,
  maxLength,
  rightIcon,
  onPress,
  rightIconLabel = label,
  isValid = false,
  errorMessage,
  textInputProps,
  customOnBlur,
}: InputFormProps<Values>) {
  const { error, ref, value: kept, onChange, onBlur } = useFormField<string, Values>({ name, control });
  const value = shownText(name, kept);
  const message = error ? (errorMessage ?? error.message) : helpText;

  return (
    <FormBox
      label={label}
      isLabelRead={disabled}
      edge={disabled ? undefined : edgeColor(Boolean(value), Boolean(error))}
      style={style}
      message={
        <FieldMessage
          text={message}
          color={error ? FontColor.DANGER : FontColor.SURFACE600}
          tint={isValid && !error ? COLORS.SECONDARY_GREEN[400] : undefined}
          isReserved
        />
      }
    >
      <FormText
        disabled={disabled}
        ref={ref}
        label={label}
        isInvalid={Boolean(error)}
        message={message}
        value={value ?? ''}
        onChangeText={onChange}
        onBlur={() => {
          onBlur();
          customOnBlur?.();
        }}
        autoCapitalize={firstCapitalLetter ? 'sentences' : 'none'}
        placeholder={placeholder}
        secureTextEntry={password}
        keyboardType={keyboardType}
        clean={clean}
        maxLength={maxLength}
        {...textInputProps}
      />
      {rightIcon && !disabled && <RightIcon name={rightIcon} label={rightIconLabel} onPress={onPress} />}
    </FormBox>
  );
}

const RightIcon = ({ name, label, onPress }: { name: TablerIconName; label?: string; onPress?: () => void }) => (
  <Touchable aria-label={label} aria-hidden={!onPress} disabled={!onPress} onPress={onPress} style={styles.icon}>
    {name === 'user-circle' ? (
      <Picture source={userCirclePNG} style={styles.picture} />
    ) : (
      <TablerIcon name={name} size={gridUnits(3)} color={COLORS.PRIMARY[500]} />
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  icon: { width: gridUnits(6), height: gridUnits(6), alignItems: 'center', justifyContent: 'center' },
  picture: { width: gridUnits(3), height: gridUnits(3) },
});
