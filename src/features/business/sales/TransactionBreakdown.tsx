import { StyleSheet, View } from 'react-native';
import { LineSeparator } from '@/components/layout/LineSeparator';
import { AmountRow } from '@/components/lists/AmountRow';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor } from '@/components/typography/TypographyLegacy';
import { formatPrice, type Pesos } from '@/domain/money';
import type { TransactionDetailResponse } from '@/domain/sales/transactions';
import { useTranslation } from '@/texts/TranslationProvider';
import { commissionsOf } from './saleFacts';

const Line = ({ label, pesos, color }: { label: string; pesos?: Pesos; color?: number }) => (
  <AmountRow label={label} amount={pesos == null ? undefined : formatPrice(pesos)} color={color} />
);

interface TransactionBreakdownProps {
  isCancelled: boolean;
  transaction: TransactionDetailResponse;
}

export function TransactionBreakdown({ isCancelled, transaction }: TransactionBreakdownProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.panel}>
      <Line label={t.transactionDetail.charged} pesos={transaction.total} />
      <Line label={t.transactionDetail.commissions} pesos={commissionsOf(transaction)} color={FontColor.DANGER} />
      <LineSeparator />
      <Line
        label={t.transactionDetail.earned}
        pesos={isCancelled ? 0 : transaction.shopkeeperDebt}
        color={FontColor.SUCCESS}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: gridUnits(1),
    padding: gridUnits(2),
    borderRadius: gridUnits(1.5),
    backgroundColor: COLORS.SURFACE[200],
  },
});
