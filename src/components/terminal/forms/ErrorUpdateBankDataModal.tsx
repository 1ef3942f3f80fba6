import { useTranslation } from '@/texts/TranslationProvider';
import { CustomModal, type HorizontalProps } from '../../modals/CustomModal';
import { TerminalErrorText } from '../TerminalErrorText';

export function ErrorUpdateBankDataModal({
  errorCode,
  ...modal
}: Pick<HorizontalProps, 'visible' | 'rightAction'> & { errorCode?: string }) {
  const { t } = useTranslation();
  return (
    <CustomModal.Horizontal
      {...modal}
      title={t.restock.tpvInformation.errorConnection}
      leftActionLabel=""
      rightActionLabel={t.common.close}
    >
      <TerminalErrorText errorCode={errorCode} />
    </CustomModal.Horizontal>
  );
}
