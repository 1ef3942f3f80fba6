import { ACCESS_CODE_LENGTH } from '@/domain/session/accessCode';
import { useSecondsLeft } from '@/state/hooks/useSecondsLeft';
import { useTranslation } from '@/texts/TranslationProvider';
import { Link } from '../buttons/Link';
import { COLORS } from '../tokens/colors';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { CodeBoxes, type CodeFieldProps } from './CodeBoxes';

const RESEND_WAIT = 30;

interface TextFieldAccessCodeProps extends CodeFieldProps {
  /** Without it no new code can be asked for. */
  onResendCode?: () => void;
  errorMsg?: string;
  /** Called with an empty text when the boxes are emptied after an error. */
  setErrorMsg?: (text: string) => void;
  /** The channel named in the link. */
  validationType?: string;
  /** In place of the link's usual text. */
  linkText?: string;
}

/** The code sent by SMS or WhatsApp, with the way to ask for another one. */
export function TextFieldAccessCode({
  onResendCode,
  errorMsg,
  setErrorMsg,
  validationType = '',
  linkText,
  ...others
}: TextFieldAccessCodeProps) {
  const { t } = useTranslation();
  const { secondsLeft, restart } = useSecondsLeft(RESEND_WAIT);

  return (
    <CodeBoxes
      {...others}
      length={ACCESS_CODE_LENGTH}
      followsPaste
      errorText={errorMsg}
      clearColor={COLORS.DANGER[500]}
      onClear={() => setErrorMsg?.('')}
      boxProps={{ autoComplete: 'one-time-code', textContentType: 'oneTimeCode' }}
    >
      {secondsLeft > 0 ? (
        <TypographyLegacy.Caption alignment={FontAlignment.CENTER} color={FontColor.MEDIUM}>
          {t.validateAccessCode.resendTheCodeIn(secondsLeft)}
        </TypographyLegacy.Caption>
      ) : (
        onResendCode && (
          <Link
            alignment={FontAlignment.CENTER}
            onPress={() => {
              restart();
              onResendCode();
            }}
          >
            {linkText || t.validateAccessCode.resend(validationType)}
          </Link>
        )
      )}
    </CodeBoxes>
  );
}
