import { CustomModal } from '@/components/modals/CustomModal';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import type { ReadinessModal } from './readinessModal';

interface ReadinessModalsProps {
  modal: ReadinessModal;
  /** A position may take half a minute. */
  isActivating?: boolean;
  handleRequestPermissions: () => void;
  handleActivateFeatures: () => void;
  onCancel: () => void;
}

export function ReadinessModals({
  modal,
  isActivating,
  handleRequestPermissions,
  handleActivateFeatures,
  onCancel,
}: ReadinessModalsProps) {
  const { modalPermissions, modalCheckStatusSettings } = useTranslation().t.chargeScreen;
  const dialogs = [
    ['permissions', modalPermissions, handleRequestPermissions],
    ['features', modalCheckStatusSettings, handleActivateFeatures],
  ] as const;
  return dialogs.map(([name, texts, activate]) => (
    <CustomModal.Horizontal
      key={name}
      visible={modal === name}
      title={texts.title}
      leftActionLabel={texts.exitAction}
      leftAction={onCancel}
      rightActionLabel={texts.activateAction}
      rightAction={activate}
      disabledRightAction={isActivating}
    >
      <TypographyLegacy.Caption>{texts.description}</TypographyLegacy.Caption>
    </CustomModal.Horizontal>
  ));
}
