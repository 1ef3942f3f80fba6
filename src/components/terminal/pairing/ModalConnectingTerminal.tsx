import { terminalOnPicture } from '@/assets/terminal/pictures';
import { useTranslation } from '@/texts/TranslationProvider';
import { CustomModal } from '../../modals/CustomModal';
import { gridUnits } from '../../tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '../../typography/TypographyLegacy';
import { ModalPicture } from '../ModalPicture';
import type { QuestionProps } from '../QuestionProps';

export function ModalConnectingTerminal({ visible, onClose, onContinue }: QuestionProps) {
  const { t } = useTranslation();
  const { connectingWithYourTerminal, turnOnYourTerminal } = t.restock.terminalCard;
  return (
    <CustomModal.Horizontal
      visible={visible}
      title=""
      leftActionLabel={t.common.close}
      leftAction={onClose}
      rightActionLabel={t.common.continue}
      rightAction={onContinue}
    >
      <ModalPicture source={terminalOnPicture} />
      <TypographyLegacy.H3 role="heading" alignment={FontAlignment.CENTER} style={{ marginBottom: gridUnits(2) }}>
        {connectingWithYourTerminal}
      </TypographyLegacy.H3>
      <TypographyLegacy.Caption>{turnOnYourTerminal}</TypographyLegacy.Caption>
    </CustomModal.Horizontal>
  );
}
