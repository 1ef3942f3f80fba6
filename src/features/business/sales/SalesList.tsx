import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { receiptPNG } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { dateToDayMonthForTransactionList } from '@/domain/dates';
import { formatPrice, type Pesos } from '@/domain/money';
import type { TransactionListItem } from '@/domain/sales/transactions';
import { MyBusinessFlowScreen } from '@/navigation/routes';
import { useReportFailure } from '@/state/errorBus';
import type { useGetTransactionsList } from '@/state/sales';
import { useTranslation } from '@/texts/TranslationProvider';
import { ActivityRow } from './ActivityRow';
import { NOTHING } from './saleFacts';

const Total = ({ label, pesos, color = FontColor.DARK }: { label: string; pesos: Pesos; color?: number }) => (
  <View accessible style={styles.total}>
    <TypographyLegacy.CaptionSmall color={FontColor.MEDIUM}>{label}</TypographyLegacy.CaptionSmall>
    <TypographyLegacy.Headline color={pesos > 0 ? color : FontColor.DARK}>
      {pesos > 0 ? formatPrice(pesos) : NOTHING}
    </TypographyLegacy.Headline>
  </View>
);

function NoSales({ day }: { day: Date }) {
  const { t } = useTranslation();
  return (
    <View style={styles.empty}>
      <TypographyLegacy.CaptionSemiBold color={FontColor.SURFACE700} style={styles.day}>
        {dateToDayMonthForTransactionList(day)}
      </TypographyLegacy.CaptionSemiBold>
      <Picture source={receiptPNG} style={styles.picture} />
      <TypographyLegacy.H4 role="heading" alignment={FontAlignment.CENTER}>
        {t.myBusiness.noTransactionsFound}
      </TypographyLegacy.H4>
      <TypographyLegacy.Caption color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
        {t.myBusiness.noTransactionsFoundReason}
      </TypographyLegacy.Caption>
    </View>
  );
}

interface SalesListProps {
  sales: ReturnType<typeof useGetTransactionsList>;
  /** The first day of the range. */
  start: Date;
  onPress: (sale: TransactionListItem) => void;
}

/** The totals of a range above its sales, which go on as they are scrolled. */
export function SalesList({ sales, start, onPress }: SalesListProps) {
  const { t } = useTranslation();
  const { transactions, totalSales, totalCommissions, error } = sales;
  const { hasNextPage, isFetchingNextPage, isFetchNextPageError, fetchNextPage } = sales;
  useReportFailure(error, MyBusinessFlowScreen.MY_BUSINESS);

  // A page that failed waits for a touch: the list stays at its end, and would ask and fail without a pause.
  const onEndReached = () => {
    if (hasNextPage && !isFetchingNextPage && !isFetchNextPageError) void fetchNextPage();
  };
  const retry = isFetchNextPageError ? (
    <Button.Secondary small title={t.common.retry} onPress={() => void fetchNextPage()} style={styles.foot} />
  ) : null;

  return (
    <>
      <View style={styles.totals}>
        <Total label={t.myBusiness.totalCharged} pesos={totalSales} />
        <Total label={t.myBusiness.earnings} pesos={totalCommissions} color={FontColor.SUCCESS} />
      </View>
      <FlatList
        tabIndex={0}
        data={transactions}
        keyExtractor={({ transactionId }) => transactionId}
        renderItem={({ item }) => <ActivityRow transaction={item} onPress={() => onPress(item)} />}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.1}
        ListEmptyComponent={<NoSales day={start} />}
        ListFooterComponent={
          isFetchingNextPage ? (
            <ActivityIndicator accessibilityLabel={t.common.loading} color={COLORS.PRIMARY[500]} style={styles.foot} />
          ) : (
            retry
          )
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  totals: { flexDirection: 'row', gap: gridUnits(2), paddingHorizontal: gridUnits(2), paddingBottom: gridUnits(1) },
  total: {
    flex: 1,
    padding: gridUnits(1.5),
    borderRadius: gridUnits(1.5),
    backgroundColor: COLORS.SURFACE[100],
    ...Elevations.level1,
  },
  empty: { alignItems: 'center', gap: gridUnits(1), padding: gridUnits(2) },
  day: { alignSelf: 'flex-start' },
  picture: { width: gridUnits(15), height: gridUnits(15), marginVertical: gridUnits(1) },
  foot: { alignSelf: 'center', margin: gridUnits(2) },
});
