import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Loader } from '@/components/loading/Loader';
import { StatusBarStyle, useStatusBarContext } from '@/components/statusBar/StatusBarProvider';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { CREDIT_PAYMENT_STATUS } from '@/domain/financing/vocabulary';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { CreditDetail } from './CreditDetail';
import { CreditSummary } from './CreditSummary';
import { HEADER_COLOR } from './MyCreditHeader';
import { NoOrdersPlaced } from './NoOrdersPlaced';
import { getPaymentStatus, hasPaymentsDue } from './paymentStatus';
import { ServiceError } from './ServiceError';
import { TransactionsBreakdown } from './TransactionsBreakdown';
import { useCredit } from './useCredit';

export function MyCreditPropaga({ navigation }: { navigation: Pick<NavigationProp<ParamListBase>, 'navigate'> }) {
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { setStyle, setColor } = useStatusBarContext();
  const { isLoading, summary, transactions } = useCredit();

  function leave() {
    setStyle(StatusBarStyle.LIGHT_CONTENT);
    setColor(HEADER_COLOR);
    rootFlow.goToPreviousScreen();
  }

  if (isLoading) {
    return (
      <SafeAreaScreen>
        <Loader activityIndicatorProps={{ color: COLORS.PRIMARY[400] }} />
      </SafeAreaScreen>
    );
  }
  if (!summary) return <ServiceError btnAction={leave} />;

  const paymentStatus = getPaymentStatus(summary);
  const isDue = hasPaymentsDue(paymentStatus);
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {/* All of it scrolls: below the two cards a small phone has room for hardly one purchase. */}
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.band, { height: gridUnits(isDue ? 9 : 6) }]} />
        <CreditSummary
          withOverdueOrUpcomingPayments={isDue}
          paymentStatus={paymentStatus}
          summary={summary}
          navigation={navigation}
        />
        <CreditDetail summary={summary} />
        {paymentStatus === CREDIT_PAYMENT_STATUS.NO_ORDERS_PLACED ? (
          <NoOrdersPlaced />
        ) : (
          <TransactionsBreakdown summary={summary} transactions={transactions} paymentStatus={paymentStatus} />
        )}
      </ScrollView>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: gridUnits(3), padding: gridUnits(2), paddingTop: gridUnits(1) },
  band: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: HEADER_COLOR },
});
