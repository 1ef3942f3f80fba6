import { names } from '@/domain/names';
import { COLORS } from '../tokens/colors';
import { FontColor } from '../typography/TypographyLegacy';
import { BottomBar } from './BottomBar';
import { FieldMessage } from './FieldMessage';
import { TextFieldBase, type TextFieldBaseProps } from './TextFieldBase';
import { useFocusFlag } from './useFocusFlag';

export const TextFieldAddressType = names('Required', 'Recommended');
export type TextFieldAddressType = keyof typeof TextFieldAddressType;

const hintColors: Record<TextFieldAddressType, string> = {
  Required: COLORS.DANGER[400],
  Recommended: COLORS.WARNING[500],
};

interface TextFieldHintProps extends Omit<TextFieldBaseProps, 'children' | 'isInvalid'> {
  /** The line under the field, there before anything is wrong. */
  errorText?: string;
  showError?: boolean;
}

interface TextFieldAddressProps extends TextFieldHintProps {
  /** Without it there is no line under the field. */
  type?: TextFieldAddressType;
}

interface HintedFieldProps extends TextFieldHintProps {
  errorColor?: string;
  hasHint: boolean;
}

function HintedField({
  errorText,
  showError = false,
  errorColor,
  hasHint,
  onFocus,
  onBlur,
  ...others
}: HintedFieldProps) {
  const { hasFocus, handlers } = useFocusFlag({ onFocus, onBlur });
  const shownError = showError ? errorColor : undefined;
  return (
    <TextFieldBase {...others} {...handlers} isInvalid={showError} message={hasHint ? errorText : undefined}>
      <BottomBar
        backgroundColor={shownError ?? (hasFocus ? COLORS.PRIMARY[500] : COLORS.SURFACE[500])}
        hasFocus={hasFocus}
        error={showError}
        disabled={others.disabled}
      />
      {hasHint && <FieldMessage text={errorText} color={FontColor.MEDIUM} tint={shownError} isReserved />}
    </TextFieldBase>
  );
}

export const TextFieldAddress = ({ type, ...others }: TextFieldAddressProps) => (
  <HintedField {...others} errorColor={type && hintColors[type]} hasHint={Boolean(type)} />
);

export const TextFieldClientNetsuiteId = (props: TextFieldHintProps) => (
  <HintedField {...props} errorColor={COLORS.DANGER[400]} hasHint />
);
