import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatPrice } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';

const Row = ({
  label,
  pesos,
  color,
  labelColor,
}: {
  label: string;
  pesos: number;
  color?: number;
  labelColor?: number;
}) => (
  <View accessible style={styles.row}>
    <TypographyLegacy.Caption color={labelColor}>{label}</TypographyLegacy.Caption>
    <TypographyLegacy.CaptionSemiBold color={color}>{formatPrice(pesos)}</TypographyLegacy.CaptionSemiBold>
  </View>
);

/** Pesos. The commission stands in two rows and is added once. */
export function PaymentBreakdown({ amount, comission = 0 }: { amount: number; comission?: number }) {
  const { payWithCard } = useTranslation().t;
  return (
    <View style={styles.panel}>
      <Row label={payWithCard.paid} pesos={amount} />
      <Row label={payWithCard.costOfService} pesos={comission} color={FontColor.DANGER} />
      <Row label={payWithCard.comission} pesos={comission} color={FontColor.DANGER} />
      <View style={styles.rule} />
      <Row
        label={payWithCard.totalToPay}
        pesos={amount + comission}
        color={FontColor.SUCCESS}
        labelColor={FontColor.SUCCESS}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: gridUnits(1), padding: gridUnits(2), borderRadius: gridUnits(1), backgroundColor: COLORS.SURFACE[200] },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  rule: { height: 1, backgroundColor: COLORS.PRIMARY[300] },
});
