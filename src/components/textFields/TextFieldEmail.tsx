import { COLORS } from '../tokens/colors';
import { FontColor } from '../typography/TypographyLegacy';
import { BottomBar } from './BottomBar';
import { FieldMessage } from './FieldMessage';
import { TextFieldBase } from './TextFieldBase';
import type { TextFieldProps } from './TextFieldStandard';
import { useFocusFlag } from './useFocusFlag';

export interface TextFieldEmailProps extends Omit<TextFieldProps, 'isSuccess'> {
  /** Draws a second underline, always coloured. */
  bottomBarEnabled?: boolean;
  bottomBarColor?: string;
  disabledBottomBar?: boolean;
}

export function TextFieldEmail({
  error = false,
  helperText,
  helperTextColor = FontColor.MEDIUM,
  iconHidden = false,
  bottomBarEnabled = false,
  bottomBarColor,
  disabledBottomBar = false,
  onFocus,
  onBlur,
  ...others
}: TextFieldEmailProps) {
  const { hasFocus, handlers } = useFocusFlag({ onFocus, onBlur });
  return (
    <TextFieldBase
      {...(error && !iconHidden && { iconName: 'x', iconColor: COLORS.DANGER[400] })}
      {...others}
      {...handlers}
      isInvalid={error}
      message={helperText}
    >
      {bottomBarEnabled && <BottomBar backgroundColor={bottomBarColor} hasFocus disabled />}
      <BottomBar
        backgroundColor={error ? COLORS.DANGER[400] : COLORS.PRIMARY[500]}
        hasFocus={hasFocus}
        error={error}
        disabled={disabledBottomBar}
      />
      <FieldMessage text={helperText} color={helperTextColor} tint={error ? COLORS.DANGER[400] : undefined} />
    </TextFieldBase>
  );
}
