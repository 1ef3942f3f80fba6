import { StyleSheet, View } from 'react-native';
import { ActionPair } from '@/components/buttons/ActionPair';
import { CustomModal } from '@/components/modals/CustomModal';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { dateToReadFormat } from '@/domain/dates';
import { useTranslation } from '@/texts/TranslationProvider';
import { DetailRow } from '../shared/DetailRow';
import type { DepositValues } from './depositForm';

interface BankDepositModalProps {
  visible: boolean;
  modalData: Omit<DepositValues, 'bankId'>;
  onCancel: () => void;
  onAccept: () => void;
}

export function BankDepositModal({ visible, modalData, onCancel, onAccept }: BankDepositModalProps) {
  const { t } = useTranslation();
  const texts = t.serviceAndChargesBankDeposit;
  return (
    <CustomModal visible={visible} label={texts.modal.title} style={styles.card}>
      <View>
        <TypographyLegacy.H3 role="heading">{texts.modal.title}</TypographyLegacy.H3>
        <TypographyLegacy.Caption color={FontColor.SURFACE700}>{texts.modal.subtitle}</TypographyLegacy.Caption>
      </View>
      <DetailRow label={texts.amount} value={modalData.amount} />
      <DetailRow label={texts.reference} value={modalData.reference} />
      <DetailRow label={texts.depositDate} value={dateToReadFormat(modalData.date)} />
      <DetailRow label={texts.depositTime} value={modalData.time} />
      <View style={styles.legend}>
        <TablerIcon name="info-circle" size={gridUnits(2.5)} color={COLORS.PRIMARY[500]} />
        <TypographyLegacy.CaptionSmall style={styles.shrinking}>{texts.modal.legend}</TypographyLegacy.CaptionSmall>
      </View>
      <ActionPair title={t.common.confirm} onPress={onAccept} onCancel={onCancel} />
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  card: { gap: gridUnits(2), paddingHorizontal: gridUnits(2) },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(1),
    padding: gridUnits(1),
    borderRadius: gridUnits(1),
    backgroundColor: COLORS.PRIMARY[100],
  },
  shrinking: { flexShrink: 1 },
});
