/*
 * Lists what was bought in one order and ends with the button that orders it again. The route
 * supplies just the order id; the order itself comes from useFetchOrder. The page shows the order,
 * a failure with a retry, or a loader.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Loader } from '@/components/loading/Loader';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { OrdersFlowScreen, RootFlowName } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useFetchOrder } from '@/state/orders';
import { useTranslation } from '@/texts/TranslationProvider';
import { AddProductsToCartButton } from './AddProductsToCartButton';
import { OrderProductCard } from './OrderProductCard';

export function OrderProducts() {
  const { t } = useTranslation();
  const { orderId } = useParams(OrdersFlowScreen.ORDER_PRODUCTS);
  const { order, error, refetch } = useFetchOrder(orderId);
  // The order is tested before the error, so an order already at hand stays visible when a later
  // refresh fails. The loader is left for the case with neither. The index can serve as key
  // because the lines are not reordered or edited here, and unlike a product id it stays unique if
  // a product fills two lines.
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {order ? (
        <ScrollView contentContainerStyle={styles.page}>
          <TypographyLegacy.CaptionSemiBold role="heading">
            {t.orderDetail.boughtProducts}
          </TypographyLegacy.CaptionSemiBold>
          {order.orderItems.map((line, index) => (
            <OrderProductCard key={index} product={line.product} quantity={line.quantity} />
          ))}
          <AddProductsToCartButton order={order} />
        </ScrollView>
      ) : error ? (
        <ReadFailure error={error} screen={RootFlowName.ORDERS} onRetry={refetch} />
      ) : (
        <Loader />
      )}
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({ page: { gap: gridUnits(1.5), padding: gridUnits(2) } });
