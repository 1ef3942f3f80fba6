import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { CodeBoxes, type CodeFieldProps } from './CodeBoxes';

interface TextFieldCVVProps extends CodeFieldProps {
  error?: boolean;
}

/** A card's security code. */
export function TextFieldCVV({ error = false, ...others }: TextFieldCVVProps) {
  const { t } = useTranslation();
  return (
    <CodeBoxes
      {...others}
      length={3}
      hasButton
      errorText={error ? t.validateAccessCode.theCodeIsIncorrect : undefined}
      clearColor={COLORS.SURFACE[700]}
    />
  );
}
