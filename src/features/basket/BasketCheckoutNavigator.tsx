import { createStackNavigator } from '@react-navigation/stack';
import { useState, type ComponentType } from 'react';
import { stackHeader, WHITE_HEADER } from '@/components/headers/stackHeader';
import { marketplaceHeader, type MarketplaceHeaderProps } from '@/components/marketplace/MarketplaceHeader';
import { productSearchHeader } from '@/components/marketplace/MarketplaceHeaderWithSearch';
import { productDetailHeader } from '@/components/marketplace/productDetailHeader';
import { PaymentWebView as PaymentGateway } from '@/components/PaymentWebView';
import { COLORS } from '@/components/tokens/colors';
import { BasketCheckoutFlowScreen as Route, MarketplaceFlowScreen, RootFlowName } from '@/navigation/routes';
import { horizontalStack } from '@/navigation/stackOptions';
import { useNavigation } from '@/ports/accessors';
import { useIsBillingRequestedContext } from '@/state/holders/isBillingRequested';
import { useTranslation } from '@/texts/TranslationProvider';
import { ExcludedItems } from './coupons/ExcludedItems';
import { OrderConfirmationShipping } from './delivery/OrderConfirmationShipping';
import { RequestInvoiceForm } from './invoice/RequestInvoiceForm';
import { BasketDetail } from './lines/BasketDetail';
import { FinalCheckoutDetails } from './order/FinalCheckoutDetails';
import { ProcessingCheckoutScreen } from './order/ProcessingCheckoutScreen';
import { OrderConfirmationPayment } from './payment/OrderConfirmationPayment';
import { SelectPaymentMethod } from './payment/SelectPaymentMethod';

const Stack = createStackNavigator();

const stepHeader = (title: string, more?: MarketplaceHeaderProps) =>
  marketplaceHeader({
    title,
    searchEnabled: false,
    basketEnabled: false,
    colorStatusBar: COLORS.PRIMARY[500],
    ...more,
  });

/** The light header of the side pages. */
const createHeader = (title: string, onResetToStart?: () => void) => ({
  ...stackHeader({ ...WHITE_HEADER, title, onResetToStart, translationToTheLeftIsNeeded: true }),
  headerShown: true,
  headerMode: 'screen' as const,
});

/** From the basket to the placed order. `SearchPage` and `ProductPage` are the catalogue's. */
export function BasketCheckoutNavigator({
  SearchPage,
  ProductPage,
}: Record<'SearchPage' | 'ProductPage', ComponentType>) {
  const { t } = useTranslation();
  const { shoppingBasket, delivery, payment, excludedItems } = t.basketCheckout;
  const { rootFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { clearRequest } = useIsBillingRequestedContext();
  const [searchEnabled, setActivateSearch] = useState(false);

  const closeCheckout = () => {
    clearRequest();
    rootFlow.goToPreviousScreen();
  };

  return (
    <Stack.Navigator screenOptions={horizontalStack}>
      <Stack.Screen
        name={Route.BASKET_DETAIL}
        options={stepHeader(shoppingBasket.title, { searchEnabled, currentNavigation: RootFlowName.BASKET_CHECKOUT })}
      >
        {() => <BasketDetail setActivateSearch={setActivateSearch} />}
      </Stack.Screen>
      <Stack.Screen
        name={Route.ORDER_CONFIRMATION_SHIPPING}
        getComponent={() => OrderConfirmationShipping}
        options={stepHeader(delivery.deliveryDetail)}
      />
      <Stack.Screen
        name={Route.ORDER_CONFIRMATION_PAYMENT}
        getComponent={() => OrderConfirmationPayment}
        options={stepHeader(delivery.confirmOrder)}
      />
      <Stack.Screen
        name={Route.SELECT_PAYMENT_METHOD}
        getComponent={() => SelectPaymentMethod}
        options={stepHeader(delivery.confirmOrder)}
      />
      <Stack.Screen name={Route.FINAL_CHECKOUT_DETAILS} getComponent={() => FinalCheckoutDetails} />
      <Stack.Screen
        name={Route.REQUEST_INVOICE}
        getComponent={() => RequestInvoiceForm}
        options={stepHeader(t.screenNames.requestInvoice)}
      />
      <Stack.Screen
        name={Route.PAYMENT_GATEWAY}
        getComponent={() => PaymentGateway}
        options={createHeader(payment.options.card, closeCheckout)}
      />
      <Stack.Screen name={Route.SUCCESSFUL_CHECKOUT}>
        {() => <ProcessingCheckoutScreen state="AWAIT_CONFIRMATION" />}
      </Stack.Screen>
      <Stack.Screen name={Route.FAILED_CHECKOUT}>{() => <ProcessingCheckoutScreen state="ERROR" />}</Stack.Screen>
      <Stack.Screen
        name={Route.EXCLUDED_ITEMS}
        getComponent={() => ExcludedItems}
        options={createHeader(excludedItems.header.title)}
      />
      <Stack.Screen name={Route.PRODUCT_SEARCH_BASKET} component={SearchPage} options={productSearchHeader} />
      <Stack.Screen
        name={MarketplaceFlowScreen.PRODUCT_DETAIL}
        component={ProductPage}
        options={productDetailHeader(t, { currentNavigation: RootFlowName.BASKET_CHECKOUT })}
      />
    </Stack.Navigator>
  );
}
