import { pendingStack, routesOf } from '@/components/pendingStack';
import { BasketCheckoutFlowScreen, RootFlowName } from '@/navigation/routes';

export const BasketCheckoutNavigator = pendingStack(
  RootFlowName.BASKET_CHECKOUT,
  routesOf(BasketCheckoutFlowScreen, {
    first: [BasketCheckoutFlowScreen.BASKET_DETAIL],
    without: [BasketCheckoutFlowScreen.INVOICE],
  }),
);
