/*
 * Holds the two dialogs of a card's deletion, the question before it and the result after it. Both
 * are controlled from outside: they only report presses, and close when their owner changes
 * `visible`.
 */
import { CustomModal } from '@/components/modals/CustomModal';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

interface DeleteCreditCardModalProps {
  visible: boolean;
  isDeleting?: boolean;
  onDelete: () => void;
  onClose: () => void;
}

/**
 * While the deletion runs only the confirming action is disabled, which prevents a second request.
 * Returning stays possible, but it merely calls `onClose` and does not stop what was sent.
 */
export function DeleteCreditCardModal({ visible, isDeleting, onDelete, onClose }: DeleteCreditCardModalProps) {
  const { t } = useTranslation();
  return (
    <CustomModal.Horizontal
      visible={visible}
      title={t.creditCards.deleteCreditCard}
      leftActionLabel={t.common.return}
      leftAction={onClose}
      rightActionLabel={t.creditCards.confirmDeleteCreditCard}
      rightAction={onDelete}
      disabledRightAction={isDeleting}
    >
      <TypographyLegacy.Caption>{t.creditCards.deleteDescription}</TypographyLegacy.Caption>
    </CustomModal.Horizontal>
  );
}

/**
 * Both actions get the same callback, since there is nothing left to choose.
 */
export function ResultDeleteModal({ visible, onContinue }: { visible: boolean; onContinue: () => void }) {
  const { t } = useTranslation();
  return (
    <CustomModal.Horizontal
      visible={visible}
      title={t.creditCards.doneIt}
      leftActionLabel=""
      leftAction={onContinue}
      rightActionLabel={t.common.continue}
      rightAction={onContinue}
    >
      <TypographyLegacy.Caption>{t.creditCards.successDeleteCreditCard}</TypographyLegacy.Caption>
    </CustomModal.Horizontal>
  );
}
