import { StyleSheet, View } from 'react-native';
import { AmountRow } from '@/components/lists/AmountRow';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor } from '@/components/typography/TypographyLegacy';
import { formatPrice, type Pesos } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';

const cost = { color: FontColor.DANGER, labelColor: FontColor.DARK };

/** The commission stands in two rows and is added once. */
export function PaymentBreakdown({ amount, comission = 0 }: { amount: Pesos; comission?: Pesos }) {
  const { payWithCard } = useTranslation().t;
  return (
    <View style={styles.panel}>
      <AmountRow label={payWithCard.paid} amount={formatPrice(amount)} />
      <AmountRow label={payWithCard.costOfService} amount={formatPrice(comission)} {...cost} />
      <AmountRow label={payWithCard.comission} amount={formatPrice(comission)} {...cost} />
      <View style={styles.rule} />
      <AmountRow label={payWithCard.totalToPay} amount={formatPrice(amount + comission)} color={FontColor.SUCCESS} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: gridUnits(1), padding: gridUnits(2), borderRadius: gridUnits(1), backgroundColor: COLORS.SURFACE[200] },
  rule: { height: 1, backgroundColor: COLORS.PRIMARY[300] },
});
