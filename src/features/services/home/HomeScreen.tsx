import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { COLORS } from '@/components/tokens/colors';
import type { ServicePaymentItem } from '@/domain/services/account';
import type { Section } from '@/domain/services/vocabulary';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { PullToRefresh } from '@/platform/PullToRefresh';
import { useParams } from '@/ports/accessors';
import { PsRtaAnalyticsScreen, useAttributionOnOpen, useScreenView } from '../analytics';
import { useGetTabsAndCategories } from '../operations';
import { BalanceCard, useBalanceProps } from '../shared/BalanceCard';
import { useServicesFlow } from '../shared/useServicesFlow';
import { useTopUpUpdaterContext } from '../topUp/TopUpContext';
import { HomeScreenNotification } from './HomeScreenNotification';
import { ServicesAndChargesHomeTopTab } from './HomeTopTab';

export function ServiceAndChargesHomeScreen() {
  const params = useParams(Route.SERVICE_AND_CHARGES_MAIN_HOME);
  const flow = useServicesFlow();
  const { setProviderSection } = useTopUpUpdaterContext();
  const balance = useBalanceProps({ enabled: true });
  const { tabsAndCategories, isLoading, error, refetch } = useGetTabsAndCategories({ enabled: true });
  useAttributionOnOpen(AppsFlyerEventType.PS_SERVICE_AND_CHARGES_HOME);
  useScreenView(PsRtaAnalyticsScreen.HOME);

  const readBalance = useEffectEvent(balance.onPressRefresh);
  // Each way back brings params of its own: two deposits name the same occasion, and a payment may have no id.
  useEffect(() => {
    if (params.refetch !== undefined) readBalance();
  }, [params]);

  const opening: Record<Section, (item: ServicePaymentItem) => void> = {
    TOP_UP: ({ id, name, image }) => flow.pushToTopUp({ providerId: id, providerName: name, providerImage: image }),
    UTILITY: ({ id, name }) => flow.pushToServiceAndChargesBillers({ category: id, name }),
    ENTERTAINMENT_AND_SALES: ({ name, search }) =>
      flow.pushToServiceAndChargesEntertainmentBillers({
        category: search?.category,
        name,
        subcategory: search?.subcategory ?? '',
      }),
  };
  const sell = ({ category }: { category: Section }, item: ServicePaymentItem) => {
    setProviderSection(category);
    opening[category](item);
  };

  return (
    <SafeAreaScreen>
      <HomeScreenNotification notification={params.notification} />
      <ScrollView
        tabIndex={0}
        contentContainerStyle={styles.page}
        refreshControl={
          <PullToRefresh
            onRefresh={balance.onPressRefresh}
            color={COLORS.PRIMARY[500]}
            backgroundColor={COLORS.SURFACE[100]}
          />
        }
      >
        <BalanceCard
          {...balance}
          onAddFundsButtonPress={flow.pushToServiceAndChargesAddFounds}
          onSeeMovementsButtonPress={flow.pushToServiceAndChargesMovements}
        />
        {error && !tabsAndCategories ? (
          <ReadFailure sharesScreen error={error} screen={Route.SERVICE_AND_CHARGES_MAIN_HOME} onRetry={refetch} />
        ) : (
          <ServicesAndChargesHomeTopTab tabs={tabsAndCategories} isLoading={isLoading} onItemPress={sell} />
        )}
      </ScrollView>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
