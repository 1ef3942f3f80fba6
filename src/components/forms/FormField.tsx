import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { FieldInputProps } from '../textFields/FieldInput';
import { TextField } from '../textFields/TextField';
import { TextFieldAddressType } from '../textFields/TextFieldAddress';
import type { FormTexts } from './FormTexts';

interface FormFieldProps<Key extends string, ErrorKind extends string> extends Pick<
  FieldInputProps,
  'autoCapitalize' | 'autoCorrect' | 'keyboardType' | 'clean' | 'maxLength'
> {
  formKey: Key;
  value: string;
  error?: ErrorKind | null;
  translations: FormTexts<Key, ErrorKind>;
  updateForm: (value: string, formKey: Key) => void;
  /** The field has lost the focus. */
  checkField?: (formKey: Key) => void;
  onFocus?: () => void;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  inputDisabledStyle?: StyleProp<TextStyle>;
  /** Colour of the message. */
  type?: TextFieldAddressType;
  /** The field opens a chooser: it takes no touches and shows a chevron. */
  onPress?: () => void;
}

/** A text field of a form that keeps its values itself and has its texts in one group. */
export const FormField = <Key extends string, ErrorKind extends string>({
  formKey,
  error,
  translations,
  updateForm,
  checkField,
  type = TextFieldAddressType.Required,
  onPress,
  style,
  ...input
}: FormFieldProps<Key, ErrorKind>) => (
  <View style={[style, onPress && { pointerEvents: 'none' }]}>
    <TextField.Address
      {...input}
      {...(onPress && { editable: false })}
      type={type}
      label={translations.labels[formKey]}
      placeholder={translations.placeholders[formKey]}
      iconName={onPress && 'chevron-down'}
      showError={Boolean(error)}
      errorText={error ? translations.errors[error][formKey] : ''}
      onChangeText={(text) => updateForm(text, formKey)}
      onBlur={() => checkField?.(formKey)}
    />
  </View>
);
