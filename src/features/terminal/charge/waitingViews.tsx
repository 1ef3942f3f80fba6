import { terminalWithPinPicture, validatingPicture } from '@/assets/terminal/pictures';
import { IllustratedPage } from '@/components/terminal/IllustratedPage';
import { useTranslation } from '@/texts/TranslationProvider';

export function EnterPin() {
  const { enterPin, askClientForPin } = useTranslation().t.chargeScreen;
  return <IllustratedPage picture={terminalWithPinPicture} title={enterPin} text={askClientForPin} />;
}

export function ValidatingCardInfo() {
  const { oneMoment, validatingCardInfo } = useTranslation().t.chargeScreen;
  return <IllustratedPage picture={validatingPicture} title={oneMoment} text={validatingCardInfo} />;
}
