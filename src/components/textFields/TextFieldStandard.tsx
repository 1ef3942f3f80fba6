import type { ReactNode } from 'react';
import { COLORS } from '../tokens/colors';
import { FontColor } from '../typography/TypographyLegacy';
import { BottomBar } from './BottomBar';
import { FieldMessage } from './FieldMessage';
import { TextFieldBase, type TextFieldBaseProps } from './TextFieldBase';
import { useFocusFlag } from './useFocusFlag';

export interface TextFieldProps extends Omit<TextFieldBaseProps, 'children' | 'isInvalid' | 'message'> {
  error?: boolean;
  isSuccess?: boolean;
  /** The line under the field. */
  helperText?: string;
  /** A `FontColor`, outside the error and success states. */
  helperTextColor?: number;
  /** Never shows the cross of the error state. */
  iconHidden?: boolean;
}

interface FieldWithStatesProps extends TextFieldProps {
  isBarDisabled?: boolean;
  /** Above the underline. */
  children?: ReactNode;
}

export function FieldWithStates({
  error = false,
  isSuccess = false,
  helperText,
  helperTextColor = FontColor.MEDIUM,
  iconHidden = false,
  isBarDisabled,
  onFocus,
  onBlur,
  children,
  ...others
}: FieldWithStatesProps) {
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
      {children}
      <BottomBar
        backgroundColor={error ? COLORS.DANGER[400] : isSuccess ? COLORS.SUCCESS[500] : COLORS.PRIMARY[500]}
        hasFocus={hasFocus}
        error={error}
        disabled={isBarDisabled}
      />
      <FieldMessage text={helperText} color={helperTextColor} tint={messageColor} />
    </TextFieldBase>
  );
}

export const TextFieldStandard = (props: TextFieldProps) => (
  <FieldWithStates {...props} isBarDisabled={props.disabled} />
);
