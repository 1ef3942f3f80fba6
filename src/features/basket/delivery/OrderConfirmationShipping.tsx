import { useEffect, useRef } from 'react';
import { ScrollView, View, type LayoutChangeEvent } from 'react-native';
import { MinimumPurchaseDump } from '@/components/basket/MinimumPurchaseDump';
import { Loader } from '@/components/loading/Loader';
import { basketToBasketEventParams } from '@/domain/marketplace/eventParams';
import { EventType } from '@/domain/tracking/analytics';
import { BasketCheckoutFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useIsFocused, useNavigation, useParams } from '@/ports/accessors';
import { useFetchBasket } from '@/state/basket';
import { useFetchDeliveryAmount } from '@/state/delivery';
import { useReportFailure } from '@/state/errorBus';
import { useIsBillingRequestedContext } from '@/state/holders/isBillingRequested';
import { useFetchPaymentOptions } from '@/state/payments';
import { useIsShopValidated, useUserLocationId } from '@/state/session';
import { tell, useSendAnalyticsEvent, useSetScreenAnalytics } from '@/state/tracking';
import { CheckoutStep, stepContent } from '../CheckoutStep';
import { RequestInvoiceSwitch } from '../invoice/RequestInvoiceSwitch';
import { useInvoiceChoice } from '../invoice/useInvoiceChoice';
import { Delivery } from './Delivery';
import { getRealDeliveryCost } from './deliveryDates';
import { useDeliveryChoice } from './useDeliveryChoice';

/** Points that stay in sight above the invoice switch: both deliveries. */
const DELIVERIES_HEIGHT = 210;

/** The second step: where the order goes, and when. */
export function OrderConfirmationShipping() {
  const { details, basketPrices } = useParams(Route.ORDER_CONFIRMATION_SHIPPING);
  const { currentFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { basket, error, isLoading, isRefetching } = useFetchBasket();
  const { amount } = useFetchDeliveryAmount();
  const { userLocationId } = useUserLocationId();
  const isValidated = useIsShopValidated();
  const choice = useDeliveryChoice(basket);
  const invoice = useInvoiceChoice();
  // The summary waits for them.
  useFetchPaymentOptions();
  useReportFailure(error);
  useSetScreenAnalytics(Route.ORDER_CONFIRMATION_SHIPPING);

  const isFocused = useIsFocused();
  const { isBillingRequested, clearRequest } = useIsBillingRequestedContext();
  useEffect(() => {
    if (isFocused && isBillingRequested) clearRequest();
  }, [isFocused, isBillingRequested, clearRequest]);

  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  useEffect(() => {
    // The basket that a placed order leaves behind begins nothing.
    if (!basket?.basketItems.length || userLocationId === undefined) return;
    tell(() => sendAnalyticsEvent(EventType.BEGIN_CHECKOUT, basketToBasketEventParams(basket, userLocationId)));
  }, [basket, userLocationId, sendAnalyticsEvent]);

  // On a small phone the profiles lie out of sight, and "Siguiente" would be grey without a reason.
  const scrolling = useRef<ScrollView>(null);
  const showProfiles = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!invoice.isEnabledBillingProfile || invoice.fiscalData) return;
    scrolling.current?.scrollTo({ y: Math.max(0, layout.y - DELIVERIES_HEIGHT) });
  };

  if (!basket || amount === undefined) return <CheckoutStep step={1}>{!error && <Loader />}</CheckoutStep>;
  return (
    <CheckoutStep step={1}>
      <ScrollView ref={scrolling} contentContainerStyle={stepContent}>
        <Delivery choice={choice} deliveryCost={amount} />
        {invoice.isOffered && (
          <View onLayout={showProfiles} style={{ gap: stepContent.gap }}>
            <RequestInvoiceSwitch invoice={invoice} />
          </View>
        )}
      </ScrollView>
      <MinimumPurchaseDump
        basket={basket}
        basketPrices={basket.prices}
        isLoadingBasket={isLoading}
        isRefetchingBasket={isRefetching}
        deliveryCost={getRealDeliveryCost(choice.chosen, amount)}
        seeCart={false}
        disableViewCart={!isValidated || !choice.isComplete || !invoice.isComplete}
        iconIsLoading={choice.isLoadingHolidays}
        onPress={() => {
          // The button is still that of the former choice: it has to be drawn, and pressed, anew.
          if (!choice.isDrawn() || !invoice.isDrawn()) return;
          if (!choice.isStillOffered()) return choice.judgeAnew();
          currentFlow.pushToOrderConfirmationPayment({
            orderConfirmationPaymentParamsDelivery: choice.chosen,
            isDayStillOffered: choice.isStillOffered,
            details,
            basketPrices,
            fiscalData: invoice.fiscalData,
          });
        }}
      />
    </CheckoutStep>
  );
}
