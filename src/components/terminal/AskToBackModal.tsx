import { useTranslation } from '@/texts/TranslationProvider';
import { CustomModal } from '../modals/CustomModal';
import { TypographyLegacy } from '../typography/TypographyLegacy';
import type { QuestionProps } from './QuestionProps';

export function AskToBackModal({ visible, onClose, onContinue }: QuestionProps) {
  const { t } = useTranslation();
  return (
    <CustomModal.Horizontal
      visible={visible}
      title={t.common.wantToBack}
      leftActionLabel={t.common.return}
      leftAction={onClose}
      rightActionLabel={t.common.exitWithoutUpdate}
      rightAction={onContinue}
    >
      <TypographyLegacy.Caption>{t.common.changesWillNotSaved}</TypographyLegacy.Caption>
    </CustomModal.Horizontal>
  );
}
