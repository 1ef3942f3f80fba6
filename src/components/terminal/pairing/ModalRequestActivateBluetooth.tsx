import { useTranslation } from '@/texts/TranslationProvider';
import { CustomModal } from '../../modals/CustomModal';
import { TypographyLegacy } from '../../typography/TypographyLegacy';
import type { QuestionProps } from '../QuestionProps';

export function ModalRequestActivateBluetooth({ visible, onClose, onContinue }: QuestionProps) {
  const texts = useTranslation().t.restock.terminalCard;
  return (
    <CustomModal.Vertical
      visible={visible}
      title={texts.tolvekBluetoothPermissions}
      topActionLabel={texts.turnOnBluetooth}
      topAction={onContinue}
      bottomActionLabel={texts.notForNow}
      bottomAction={onClose}
    >
      <TypographyLegacy.Caption>{texts.descriptionBluetoothPermissions}</TypographyLegacy.Caption>
    </CustomModal.Vertical>
  );
}
