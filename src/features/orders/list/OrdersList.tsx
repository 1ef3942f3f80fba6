/*
 * Lists the orders page by page and covers the other outcomes: loading, a failed read and no
 * orders at all. Categories are requested just for the last case, to give the empty screen
 * something to offer. The loader therefore stays up through both reads when there are no orders.
 */
import { FlatList, StyleSheet } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { OrdersFlowScreen, RootFlowName } from '@/navigation/routes';
import { useAnalytics } from '@/ports/accessors';
import { useMarketplaceCategories } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useOnce } from '@/state/hooks/useOnce';
import { useFetchOrdersList } from '@/state/orders';
import { OrdersListLoader } from '../loaders';
import { ORDERS_PER_PAGE } from '../pageSize';
import { NoOrders } from './NoOrders';
import { OrderCard } from './OrderCard';

export function OrdersList() {
  const { analytics } = useAnalytics();
  useOnce(() => void analytics.setCurrentScreen(OrdersFlowScreen.ORDERS_LIST));

  const { orders, isLoading, error, refetch, fetchNextPage } = useFetchOrdersList(ORDERS_PER_PAGE);
  // Needs a finished read without an error; an empty list alone could also mean that the read
  // failed.
  const hasNone = !isLoading && !error && orders.length === 0;
  const { categories, isFetching, error: categoriesError } = useMarketplaceCategories(undefined, { enabled: hasNone });
  // Held back until the fetch has ended, so an error left from an earlier attempt is not reported
  // while a new one runs.
  useReportFailure(hasNone && !isFetching ? categoriesError : undefined, RootFlowName.ORDERS);

  if (isLoading || (hasNone && isFetching)) return <OrdersListLoader />;
  // In the second branch the list is empty because of an error, since hasNone has already been
  // ruled out. If a later page fails, the orders at hand stay on screen. With cancelRefetch off,
  // reaching the end again lets a running fetch finish instead of starting it over.
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {hasNone ? (
        <NoOrders categories={categories} />
      ) : orders.length === 0 ? (
        <ReadFailure error={error} screen={RootFlowName.ORDERS} onRetry={refetch} />
      ) : (
        <FlatList
          data={orders}
          keyExtractor={({ orderId }) => orderId}
          renderItem={({ item }) => <OrderCard order={item} />}
          onEndReached={() => void fetchNextPage({ cancelRefetch: false })}
          contentContainerStyle={styles.cards}
        />
      )}
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  cards: { gap: gridUnits(1.5), padding: gridUnits(2), paddingBottom: gridUnits(3) },
});
