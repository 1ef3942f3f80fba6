import { useTranslation } from '@/texts/TranslationProvider';
import { CustomModal } from '../modals/CustomModal';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import type { QuestionProps } from './QuestionProps';

export function ModalChargeConfirmation({ visible, onClose, onContinue }: QuestionProps) {
  const { t } = useTranslation();
  return (
    <CustomModal.Horizontal
      visible={visible}
      title={t.chargeScreen.makeCharge}
      leftActionLabel={t.common.return}
      leftAction={onClose}
      rightActionLabel={t.common.continue}
      rightAction={onContinue}
    >
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{t.chargeScreen.proceedToCharge}</TypographyLegacy.Paragraph>
    </CustomModal.Horizontal>
  );
}
