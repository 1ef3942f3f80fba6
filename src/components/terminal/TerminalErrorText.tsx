import { brokenLink3DPng } from '@/assets/illustrations/illustrations';
import { useTranslation } from '@/texts/TranslationProvider';
import { TypographyLegacy } from '../typography/TypographyLegacy';
import { ModalPicture } from './ModalPicture';

/** The failure of a pairing or of the bank data, with the code for the help desk. */
export const TerminalErrorText = ({ errorCode = '' }: { errorCode?: string }) => {
  const { t } = useTranslation();
  return (
    <>
      <TypographyLegacy.Caption>
        {`${t.restock.tpvInformation.thereWasAError}${t.common.errorCode}${errorCode}`}
      </TypographyLegacy.Caption>
      <ModalPicture source={brokenLink3DPng} />
    </>
  );
};
