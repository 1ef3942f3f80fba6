import { View } from 'react-native';
import { Typography } from '@/components/typography/Typography';
import type { PropagaTransactionsResponseSummary } from '@/domain/financing/propaga';
import { CREDIT_PAYMENT_STATUS, PROPAGA_TRANSACTION_STATUS } from '@/domain/financing/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';
import type { TransactionsByState } from './paymentStatus';
import { StatusTransactionList } from './StatusTransactionList';

interface TransactionsBreakdownProps {
  summary: PropagaTransactionsResponseSummary;
  transactions: TransactionsByState;
  paymentStatus: CREDIT_PAYMENT_STATUS;
}

export function TransactionsBreakdown({ summary, transactions, paymentStatus }: TransactionsBreakdownProps) {
  const { title } = useTranslation().t.myCredit.propaga.transactionsBreakdown;
  const states = Object.values(PROPAGA_TRANSACTION_STATUS).filter(
    (state) => state !== 'EXPIRED' || paymentStatus === CREDIT_PAYMENT_STATUS.WITH_OVERDUE_PAYMENTS,
  );
  return (
    <View>
      <Typography.ParagraphSemiBold role="heading">{title}</Typography.ParagraphSemiBold>
      {states.map((state) => (
        <StatusTransactionList key={state} transactionStatus={state} transactions={transactions} summary={summary} />
      ))}
    </View>
  );
}
