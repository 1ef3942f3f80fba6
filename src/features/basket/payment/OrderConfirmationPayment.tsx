import { useState } from 'react';
import { MinimumPurchaseDump } from '@/components/basket/MinimumPurchaseDump';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { EventCurrency } from '@/domain/marketplace/eventParams';
import type { CheckedCoupon } from '@/navigation/checkoutParams';
import { BasketCheckoutFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useAnalytics, useNavigation, useParams } from '@/ports/accessors';
import { useFetchBasket } from '@/state/basket';
import { useReportFailure } from '@/state/errorBus';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useOnce } from '@/state/hooks/useOnce';
import { useIsShopValidated } from '@/state/session';
import { CheckoutStep } from '../CheckoutStep';
import { PaymentLoader } from '../loaders';
import { Payment } from './Payment';
import { useOrderAmounts } from './useOrderAmounts';

/** The third step: what the order will cost, with or without a coupon. */
export function OrderConfirmationPayment() {
  const params = useParams(Route.ORDER_CONFIRMATION_PAYMENT);
  const { currentFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { basket, error, isLoading, isRefetching } = useFetchBasket();
  const isValidated = useIsShopValidated();
  useReportFailure(error);

  // The route keeps a removed coupon. Each check brings a new record, so the same coupon can be applied again.
  const [removed, setRemoved, newestRemoved] = useFreshState<CheckedCoupon | undefined>(undefined);
  const checked = params.orderConfirmationPaymentParamsMask;
  const { amounts, applied, couponFailure } = useOrderAmounts(
    basket,
    params.orderConfirmationPaymentParamsDelivery,
    checked === removed ? undefined : checked,
  );

  const { analytics } = useAnalytics();
  const [wasShown, setWasShown] = useState(false);
  useOnce(() => {
    // Cents, unlike the other events of this service.
    void analytics.logGTagAddPaymentInfo({
      coupon: applied?.couponMask,
      currency: EventCurrency.MXN,
      value: amounts?.total,
    });
  }, wasShown);

  if (!basket || !amounts) {
    return (
      <CheckoutStep step={2}>
        {couponFailure && <ReadFailure {...couponFailure} screen={Route.ORDER_CONFIRMATION_PAYMENT} />}
        {!error && !couponFailure && <PaymentLoader />}
      </CheckoutStep>
    );
  }
  const continueToSelectPaymentMethod = () => {
    // The button still names the price with the coupon: it has to be drawn, and pressed, anew.
    if (newestRemoved() === removed) currentFlow.pushToSelectPaymentMethod({ ...params, coupon: applied?.coupon });
  };
  return (
    <CheckoutStep step={2}>
      <Payment
        amounts={amounts}
        basketPrices={basket.prices}
        applied={applied}
        removeCoupon={() => setRemoved(checked)}
        onShown={() => setWasShown(true)}
      />
      <MinimumPurchaseDump
        basket={basket}
        basketPrices={basket.prices}
        isLoadingBasket={isLoading}
        isRefetchingBasket={isRefetching}
        couponCheckSummary={applied?.couponValidation}
        deliveryCost={amounts.delivery}
        seeCart={false}
        disableViewCart={!isValidated}
        onPress={continueToSelectPaymentMethod}
      />
    </CheckoutStep>
  );
}
