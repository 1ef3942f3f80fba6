import type { StyleProp, ViewStyle } from 'react-native';
import { isGone } from '@/domain/marketplace/Product';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useFetchBasket } from '@/state/basket';
import { useProductsDetails } from '@/state/catalogue';
import { useReportFailure } from '@/state/errorBus';
import { useAfter } from '@/state/hooks/useAfter';
import { useIsShopValidated } from '@/state/session';
import { MinimumPurchaseDump } from './MinimumPurchaseDump';

/** Milliseconds. */
const SHOWN_FOR = 8000;
const PRICES_HOLD_FOR = 5 * 60_000;

interface MinimumPurchaseProps {
  /** The screen turns it on after a change of the basket; the bar turns it off. */
  addQuantityCount?: boolean;
  setAddQuantityCount?: (isShown: boolean) => void;
  styleSeparator?: StyleProp<ViewStyle>;
}

/** The total bar that shows for a moment in the catalogue and leads to the basket. */
export function MinimumPurchase({
  addQuantityCount = false,
  setAddQuantityCount,
  styleSeparator,
}: MinimumPurchaseProps) {
  const { rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const enabled = useIsShopValidated();
  const { basket, error, isLoading, isRefetching } = useFetchBasket({ enabled });
  // Every list and product has a bar: each would ask for the whole basket again.
  const { results } = useProductsDetails(basket?.basketItems.map(({ product }) => product.productId) ?? [], {
    staleTime: PRICES_HOLD_FOR,
  });
  useReportFailure(error, RootFlowName.MARKETPLACE);

  useAfter(SHOWN_FOR, () => setAddQuantityCount?.(false), Boolean(addQuantityCount));

  // Without one of its products the sum would be too small.
  const isUnread = results.some(({ data, error }) => !data && error && !isGone(error));

  if (!basket || !addQuantityCount) return null;
  return (
    <MinimumPurchaseDump
      basket={basket}
      basketProductDetails={results}
      basketPrices={isUnread ? basket.prices : undefined}
      isLoadingBasket={isLoading}
      isRefetchingBasket={isRefetching}
      disableViewCart={!enabled}
      onPress={rootFlow.pushToBasketCheckout}
      styleSeparator={styleSeparator}
    />
  );
}
