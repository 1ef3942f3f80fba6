import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { Typography } from '@/components/typography/Typography';
import type { PropagaTransactionsResponseSummary } from '@/domain/financing/propaga';
import { CREDIT_PAYMENT_STATUS } from '@/domain/financing/vocabulary';
import { formatPriceMarketplace } from '@/domain/money';
import { MY_CREDIT_PROPAGA_FLOW_SCREENS as Route, RootFlowName } from '@/navigation/routes';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { useGetPropagaPaymentAuthIdForUrl } from './operations';
import { getAmountToPay, getFormattedNextPaymentDate, isPaymentSoon } from './paymentStatus';

interface CreditSummaryProps {
  withOverdueOrUpcomingPayments: boolean;
  paymentStatus: CREDIT_PAYMENT_STATUS;
  summary: PropagaTransactionsResponseSummary;
  navigation: Pick<NavigationProp<ParamListBase>, 'navigate'>;
}

/** What is owed, and by when. With payments due the whole card leads to the lender's payment page. */
export function CreditSummary({
  withOverdueOrUpcomingPayments: isDue,
  paymentStatus,
  summary,
  navigation,
}: CreditSummaryProps) {
  const { t } = useTranslation();
  const texts = t.myCredit.propaga.creditSummary;
  const { handleGlobalError } = useHandleGlobalError();
  const { hasLeft } = useLeaving();
  const netsuiteId = useGetUserInformation().userInformation?.shopNetsuiteId ?? '';
  const { refetch } = useGetPropagaPaymentAuthIdForUrl(netsuiteId, { enabled: false });

  const { submit: pay, isSubmitting } = useSubmit(async () => {
    // Beside a failure the read still holds the authentication before it, which is used up.
    const { data, error } = await refetch();
    if (hasLeft()) return;
    if (error) handleGlobalError({ error, screen: RootFlowName.MY_CREDIT });
    else navigation.navigate(Route.WEBVIEW, { authenticationId: data?.authenticationId });
  });

  const amount = formatPriceMarketplace(getAmountToPay(summary, paymentStatus));
  const color = isDue ? 'DARK' : 'MEDIUM';
  const total = (
    <View style={!isDue && styles.centred}>
      <Typography.Caption>{texts.totalToPay}</Typography.Caption>
      <Typography.H2 weight="SEMI_BOLD" color={color}>
        {amount.slice(0, -2)}
        <Typography.CaptionSemiBold color={color}>{amount.slice(-2)}</Typography.CaptionSemiBold>
      </Typography.H2>
    </View>
  );

  if (!isDue) return <View style={[styles.card, styles.padded]}>{total}</View>;
  return (
    <Touchable
      activeOpacity={0.9}
      aria-busy={isSubmitting}
      disabled={isSubmitting}
      onPress={() => pay()}
      style={styles.card}
    >
      <View style={[styles.padded, styles.figures]}>
        {total}
        {summary.nextOrderToPay && (
          <NextPayment
            date={summary.nextOrderToPay}
            isOverdue={paymentStatus === CREDIT_PAYMENT_STATUS.WITH_OVERDUE_PAYMENTS}
          />
        )}
      </View>
      <View style={[styles.payBar, isSubmitting && styles.waiting]}>
        {isSubmitting ? (
          <ActivityIndicator size="small" accessibilityLabel={t.common.loading} color={COLORS.SURFACE[700]} />
        ) : (
          <>
            <TablerIcon name="moneybag" color={COLORS.WHITE} />
            <Typography.ParagraphSemiBold color="WHITE">{texts.initiatePaymentProcess}</Typography.ParagraphSemiBold>
          </>
        )}
      </View>
    </Touchable>
  );
}

function NextPayment({ date, isOverdue }: { date: Date; isOverdue: boolean }) {
  const { nextPayment, paymentStatus } = useTranslation().t.myCredit.propaga.creditSummary;
  return (
    <View style={styles.next}>
      <Typography.Caption>{nextPayment}</Typography.Caption>
      <View style={styles.due}>
        {isPaymentSoon(date, new Date()) && (
          <View style={[styles.pill, { backgroundColor: isOverdue ? COLORS.DANGER[500] : COLORS.WARNING[400] }]}>
            <Typography.CaptionSuperSmall weight="SEMI_BOLD" color="WHITE">
              {isOverdue ? paymentStatus.overdue : paymentStatus.limit}
            </Typography.CaptionSuperSmall>
          </View>
        )}
        <Typography.ParagraphSemiBold>{getFormattedNextPaymentDate(date)}</Typography.ParagraphSemiBold>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: COLORS.SURFACE[400],
    borderRadius: gridUnits(1.5),
    backgroundColor: COLORS.WHITE,
  },
  padded: { padding: gridUnits(2) },
  centred: { alignItems: 'center' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  next: { alignItems: 'flex-end', gap: gridUnits(0.5) },
  due: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(0.75) },
  pill: { paddingHorizontal: gridUnits(1), paddingVertical: 2, borderRadius: gridUnits(2) },
  payBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridUnits(1),
    height: gridUnits(6),
    backgroundColor: COLORS.PRIMARY[500],
  },
  waiting: { backgroundColor: COLORS.SURFACE[400] },
});
