import { StyleSheet, View } from 'react-native';
import { AmountRow } from '@/components/lists/AmountRow';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor } from '@/components/typography/TypographyLegacy';
import type { Cents } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';
import { chargeQuantityDisplayNumber, displayCents } from './amountDigits';
import { chargeCalculations, CONSTANTS_COMISSION } from './chargeCalculations';

/** What is left to the shop of a total in cents. */
export function CommissionBreakdown({ total }: { total: Cents }) {
  const texts = useTranslation().t.chargeScreen;
  const { baseNumber, applyRate } = chargeCalculations();
  const { formatAmount } = chargeQuantityDisplayNumber();
  const { comissionBase, comissionIva } = CONSTANTS_COMISSION;
  const amount = baseNumber(String(total));
  const commission = applyRate(amount, comissionBase);
  const tax = applyRate(commission, comissionIva);

  const rows = [
    [texts.quantityToCharge, displayCents(total), FontColor.DARK],
    [`${texts.commissionBase} (${comissionBase}%)`, formatAmount(commission), FontColor.MEDIUM],
    [`${texts.commissionIva} (${comissionIva}%)`, formatAmount(tax), FontColor.MEDIUM],
    [texts.expectedReceivedQuantity, formatAmount(amount - commission - tax), FontColor.SUCCESS],
  ] as const;

  return (
    <View style={styles.panel}>
      {rows.map(([label, value, color]) => (
        <AmountRow key={label} label={label} amount={`$ ${value}`} color={color} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: gridUnits(0.5), padding: gridUnits(1) },
});
