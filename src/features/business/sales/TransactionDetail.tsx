import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Banner } from '@/components/notices/Banner';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { isPending, isSuccesful, isTransactionCancelled, isTransactionRejected } from '@/domain/sales/vocabulary';
import { MyBusinessFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useReportFailure } from '@/state/errorBus';
import { useGetTransactionDetail } from '@/state/sales';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useSupportChat } from '@/state/useSupportChat';
import { useTranslation } from '@/texts/TranslationProvider';
import { DetailRow } from '../DetailRow';
import { ScrollingPage } from '../ScrollingPage';
import { Unread } from '../Unread';
import { PaidWith } from './PaidWith';
import { detailRows, totalOf } from './saleFacts';
import { TransactionBreakdown } from './TransactionBreakdown';

const screen = Route.TRANSACTION_DETAIL;

export function TransactionDetail() {
  const { t } = useTranslation();
  const { transactionId, pragaBusinessId } = useParams(screen);
  const { rootFlow } = useNavigation(RootFlowName.MY_BUSINESS);
  const handleChatSupport = useSupportChat(screen);
  const { transaction, error, refetch } = useGetTransactionDetail(transactionId);
  useSetScreenAnalytics(screen);
  useReportFailure(transaction && error, screen);

  if (!transaction) return <Unread error={error} screen={screen} onRetry={refetch} />;

  const texts = t.transactionDetail;
  const { status, title } = transaction;
  const isCancelled = isTransactionCancelled(status);
  const handleResendReceipt = () => rootFlow.pushToSendReceipt({ transactionId });

  return (
    <ScrollingPage>
      <View>
        <TypographyLegacy.H1 color={isCancelled ? FontColor.MEDIUM : FontColor.DARK} alignment={FontAlignment.CENTER}>
          {totalOf(transaction)}
        </TypographyLegacy.H1>
        <TypographyLegacy.Paragraph numberOfLines={1} color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
          {title}
        </TypographyLegacy.Paragraph>
      </View>
      {(isCancelled || isTransactionRejected(status)) && (
        <Banner.Danger rounded title={texts.cancelledTransaction} description={texts.transactionWasCanceledBecause()} />
      )}
      {(isSuccesful(status) || isPending(status)) && (
        <Banner.Success rounded title={texts.successfulTransaction} description={texts.successfulTransactionReason} />
      )}
      {detailRows(transaction, pragaBusinessId, t).map((row, index) => (
        <DetailRow key={index} {...row} />
      ))}
      <PaidWith transaction={transaction} />
      <Button.Tertiary
        small
        icon="brand-telegram"
        title={texts.resendReceipt}
        disabled={isCancelled}
        onPress={handleResendReceipt}
        style={styles.resend}
      />
      <TransactionBreakdown isCancelled={isCancelled} transaction={transaction} />
      <Button.Tertiary title={texts.contactSupport} onPress={handleChatSupport} />
    </ScrollingPage>
  );
}

const styles = StyleSheet.create({ resend: { alignSelf: 'center' } });
