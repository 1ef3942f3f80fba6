import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatInSpanish } from '@/domain/dates';
import { parseDisplayAmount } from '@/domain/services/display';
import type { PaymentMovement } from '@/domain/services/movements';
import { PaymentCategory } from '@/domain/services/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';
import { totalOf } from '../payment/rules';
import { BillerLogo } from '../shared/BillerLogo';
import { DetailRow } from '../shared/DetailRow';
import { OutlinedButton } from '../shared/OutlinedButton';
import { getTransactionItemState } from './rules';

interface TransactionItemProps {
  item: PaymentMovement;
  onPress: (movement: PaymentMovement) => void;
}

export function TransactionItem({ item, onPress }: TransactionItemProps) {
  const { t } = useTranslation();
  const texts = t.serviceAndChargesMovementsScreen;
  const [isOpen, setIsOpen] = useState(false);
  const label = item.category === PaymentCategory.Services ? texts.serviceLabel : texts.airTimeLabel;
  const color = getTransactionItemState({
    item,
    success: FontColor.DARK,
    failed: FontColor.DANGER,
    pending: FontColor.MEDIUM,
  });
  const isFailed = getTransactionItemState({ item, success: false, failed: true, pending: false });

  return (
    <>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.line}>
        <BillerLogo image={item.logo} name={item.biller} />
        <TypographyLegacy.Caption style={styles.title}>
          {label(item.biller || t.serviceAndChargesCommon.unknown)}
        </TypographyLegacy.Caption>
        <View style={styles.figures}>
          <TypographyLegacy.CaptionSmall color={FontColor.SURFACE700}>
            {formatInSpanish(new Date(item.date), 'HH:mm')}
          </TypographyLegacy.CaptionSmall>
          <TypographyLegacy.CaptionSemiBold color={color} style={isFailed && styles.struck}>
            {item.amount == null
              ? t.serviceAndChargesChargeResult.notAvailable
              : parseDisplayAmount(totalOf(item.amount, item.comissionAmount), true)}
          </TypographyLegacy.CaptionSemiBold>
        </View>
        <TablerIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={gridUnits(2.5)} color={COLORS.PRIMARY[500]} />
      </Pressable>
      {isOpen && <TransactionItemDropdown item={item} onPress={onPress} />}
    </>
  );
}

export function TransactionItemDropdown({ item, onPress }: TransactionItemProps) {
  const texts = useTranslation().t.serviceAndChargesMovementsScreen;
  return (
    <View style={styles.dropdown}>
      <DetailRow
        label={getTransactionItemState({ item, success: texts.gain, failed: texts.canceled, pending: texts.pending })}
        value={parseDisplayAmount(item.success ? (item.profit ?? 0) : 0, true)}
        color={getTransactionItemState({
          item,
          success: FontColor.SUCCESS,
          failed: FontColor.DANGER,
          pending: FontColor.MEDIUM,
        })}
      />
      {item.success && !!item.initialBalance && (
        <>
          <DetailRow label={texts.startBalance} value={parseDisplayAmount(item.initialBalance, true)} />
          <DetailRow label={texts.finalBalance} value={parseDisplayAmount(item.finalBalance ?? 0, true)} />
        </>
      )}
      <OutlinedButton title={texts.proofOfPayment} onPress={() => onPress(item)} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1), paddingVertical: gridUnits(1.5) },
  title: { flex: 1 },
  figures: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
  dropdown: {
    gap: gridUnits(1),
    padding: gridUnits(1.5),
    borderWidth: 1,
    borderRadius: gridUnits(1),
    borderColor: COLORS.SURFACE[400],
  },
});
