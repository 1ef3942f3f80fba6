import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { Typography, type TypographyProps } from '@/components/typography/Typography';
import type { PropagaTransactionsResponseSummary } from '@/domain/financing/propaga';
import { formatPriceMarketplace, type Cents } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';

export function CreditDetail({ summary }: { summary: PropagaTransactionsResponseSummary }) {
  const { t } = useTranslation();
  const { usedCredit, availableCredit, initialCredit } = t.myCredit.propaga.creditDetail;
  return (
    <View style={styles.column}>
      <Typography.Headline role="heading">{t.common.detail}</Typography.Headline>
      <View style={[styles.column, styles.box]}>
        <Row label={usedCredit} cents={summary.creditUsed} />
        <Row label={availableCredit} cents={summary.creditLimitAvailable} />
        <Row label={initialCredit} cents={summary.creditLimit} color="MEDIUM" />
      </View>
    </View>
  );
}

const Row = ({ label, cents, color }: { label: string; cents: Cents; color?: TypographyProps['color'] }) => (
  <View accessible style={styles.row}>
    <Typography.CaptionSemiBold color={color}>{label}</Typography.CaptionSemiBold>
    <Typography.CaptionSemiBold color={color}>{formatPriceMarketplace(cents)}</Typography.CaptionSemiBold>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: gridUnits(1) },
  box: { padding: gridUnits(2), borderWidth: 1, borderColor: COLORS.SURFACE[400], borderRadius: gridUnits(1.5) },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
