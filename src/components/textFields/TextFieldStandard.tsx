import { COLORS } from '../tokens/colors';
import { FontColor } from '../typography/TypographyLegacy';
import { BottomBar } from './BottomBar';
import { FieldMessage } from './FieldMessage';
import { TextFieldBase, type TextFieldBaseProps } from './TextFieldBase';
import { useFocusFlag } from './useFocusFlag';

export interface TextFieldProps extends Omit<TextFieldBaseProps, 'children' | 'isInvalid'> {
  error?: boolean;
  isSuccess?: boolean;
  /** The line under the field. */
  helperText?: string;
  /** A `FontColor`, outside the error and success states. */
  helperTextColor?: number;
  /** Never shows the cross of the error state. */
  iconHidden?: boolean;
}

export function TextFieldStandard({
  error = false,
  isSuccess = false,
  helperText,
  helperTextColor = FontColor.MEDIUM,
  iconHidden = false,
  onFocus,
  onBlur,
  ...others
}: TextFieldProps) {
  const { hasFocus, handlers } = useFocusFlag({ onFocus, onBlur });
  const messageColor = isSuccess ? COLORS.SUCCESS[500] : error ? COLORS.DANGER[400] : undefined;
  return (
    <TextFieldBase
      {...(error && !iconHidden && { iconName: 'x', iconColor: COLORS.DANGER[400] })}
      {...others}
      {...handlers}
      isInvalid={error}
      message={helperText}
    >
      <BottomBar
        backgroundColor={error ? COLORS.DANGER[400] : isSuccess ? COLORS.SUCCESS[500] : COLORS.PRIMARY[500]}
        hasFocus={hasFocus}
        error={error}
        disabled={others.disabled}
      />
      <FieldMessage text={helperText} color={helperTextColor} tint={messageColor} />
    </TextFieldBase>
  );
}
