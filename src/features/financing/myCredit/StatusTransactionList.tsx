import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { Typography } from '@/components/typography/Typography';
import type { PropagaTransaction, PropagaTransactionsResponseSummary } from '@/domain/financing/propaga';
import type { PROPAGA_TRANSACTION_STATUS } from '@/domain/financing/vocabulary';
import { formatPriceMarketplace } from '@/domain/money';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { Accordion } from './Accordion';
import { getFormattedTransactionListItemDate, type TransactionsByState } from './paymentStatus';

interface StatusTransactionListProps {
  transactions: TransactionsByState;
  transactionStatus: PROPAGA_TRANSACTION_STATUS;
  summary: PropagaTransactionsResponseSummary;
}

/** The purchases in one state, under its name. */
export function StatusTransactionList({ transactions, transactionStatus: state, summary }: StatusTransactionListProps) {
  const name = useTranslation().t.myCredit.propaga.transactionsBreakdown.statusTransactionList.transactionStatus[state];
  const [isExpanded, setExpanded] = useState(false);
  const weight = isExpanded ? 'SEMI_BOLD' : 'REGULAR';
  const isExpired = state === 'EXPIRED';

  return (
    <Accordion
      label={name}
      isExpanded={isExpanded}
      onToggleExpanded={() => setExpanded(!isExpanded)}
      headerContainerStyle={isExpanded && styles.withoutLine}
      headerContent={
        <View style={[styles.line, styles.wide]}>
          <Typography.Caption weight={weight}>{name}</Typography.Caption>
          {(isExpired || state === 'TO_PAY') && (
            <Typography.Caption weight={weight} color={isExpired ? 'DANGER' : 'DARK'}>
              {formatPriceMarketplace(isExpired ? summary.totalAmountToPayExpired : summary.totalAmountToPayUpComing)}
            </Typography.Caption>
          )}
        </View>
      }
      panelContainerStyle={styles.panel}
      panelContent={transactions[state]
        .filter(({ currentState }) => currentState === state)
        .map((purchase) => (
          <Purchase key={purchase.id} purchase={purchase} />
        ))}
    />
  );
}

function Purchase({ purchase }: { purchase: PropagaTransaction }) {
  const { t } = useTranslation();
  const { orderTotal, paymentDate } = t.myCredit.propaga.transactionsBreakdown.statusTransactionList;
  const { homeFlow } = useNavigation(RootFlowName.MARKETPLACE);
  return (
    <View style={styles.purchase}>
      <View accessible style={styles.wide}>
        <Line label={orderTotal} value={formatPriceMarketplace(purchase.totalAmountWithInterests)} />
        <Line label={paymentDate} value={getFormattedTransactionListItemDate(purchase.paymentDate)} />
      </View>
      <Button.Tertiary
        small
        transparent
        title={t.common.see}
        onPress={() => homeFlow.navigateToOrders({ orderId: purchase.wholesalerTransactionId })}
      />
    </View>
  );
}

const Line = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.line}>
    <Typography.CaptionSmall color="SURFACE700">{label}</Typography.CaptionSmall>
    <Typography.CaptionSmall weight="SEMI_BOLD">{value}</Typography.CaptionSmall>
  </View>
);

const styles = StyleSheet.create({
  wide: { flex: 1, gap: gridUnits(0.5) },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  withoutLine: { borderBottomColor: COLORS.TRANSPARENT },
  panel: {
    gap: gridUnits(1),
    paddingBottom: gridUnits(2),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[400],
  },
  purchase: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(1),
    paddingVertical: gridUnits(1),
    paddingLeft: gridUnits(1.5),
    borderRadius: gridUnits(1),
    backgroundColor: COLORS.SURFACE[200],
  },
});
