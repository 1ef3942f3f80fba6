/*
 * Lets the shop choose how to pay and turns that choice into an order. The amounts come from a
 * kept copy of the basket, and the lender's offer from its answers to those amounts; until both
 * are settled, a loader or a read failure stands in. A press only changes local state: the
 * effective choice is worked out again on every render, so a credit that the lender no longer
 * grants drops out by itself. Submitting hands the kept basket, the amounts and the choice to
 * placeOrder, whose onCodeSent callback moves on to the final details.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { DumpDropShadowStyle } from '@/components/layout/DumpDropShadowStyle';
import { Loader } from '@/components/loading/Loader';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { mapPaymentOption, type PaymentOptionName } from '@/domain/marketplace/paymentOptions';
import { formatPriceMarketplace } from '@/domain/money';
import { BasketCheckoutFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useFetchBasket } from '@/state/basket';
import { useIsBillingRequestedContext } from '@/state/holders/isBillingRequested';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useTranslation } from '@/texts/TranslationProvider';
import { CheckBlockButton } from '../CheckBlockButton';
import { CheckoutStep, stepContent } from '../CheckoutStep';
import { OptionCard } from '../OptionCard';
import { usePlaceOrder } from '../order/usePlaceOrder';
import { SectionLabel } from '../SectionLabel';
import { creditOfferOf } from './creditOffer';
import { CreditOption } from './CreditOption';
import { useLender } from './useLender';
import { useOrderAmounts } from './useOrderAmounts';

/** The last step: cash or credit, and the button that places the order. */
export function SelectPaymentMethod() {
  const { t } = useTranslation();
  const { payment, validation } = t.basketCheckout;
  const { details, fiscalData, isDayStillOffered, ...params } = useParams(Route.SELECT_PAYMENT_METHOD);
  const { currentFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { leave } = useLeaving();
  const { isBillingRequested } = useIsBillingRequestedContext();
  const { placeOrder, isPlacing, isLocked } = usePlaceOrder();
  // DEFAULT means that nothing is chosen yet, and the order button stays disabled on it. While
  // `pressed` is the value this render was drawn with, newestPress() is asked at the moment of a
  // press.
  const [pressed, setPressed, newestPress] = useFreshState<PaymentOptionName>('DEFAULT');
  const [isReasonShown, setIsReasonShown] = useState(false);
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);

  // What is being ordered stays as it is. An accepted order empties the basket while this screen still shows.
  const { basket: held } = useFetchBasket();
  // Setting state during render makes React render again at once, before the children are drawn.
  // The copy follows the held basket only while no order is being placed and the held one has
  // items; once both are the same object, the condition fails and the loop ends.
  const [basket, setBasket] = useState(held);
  if (!isPlacing && held !== basket && held?.basketItems.length) setBasket(held);

  const { amounts, applied, couponFailure } = useOrderAmounts(
    basket,
    params.orderConfirmationPaymentParamsDelivery,
    params.coupon && params.orderConfirmationPaymentParamsMask,
  );
  // The summary has asked.
  const lender = useLender(amounts?.total ?? 0, { refetchOnMount: false, retryOnMount: false });

  // Stands below the hooks, so that they run in the same order on each render. isAnswering covers
  // refetches too, so the options give way to the loader whenever the lender is being asked.
  if (!basket || !amounts || lender.isAnswering) {
    return (
      <CheckoutStep step={2}>
        {couponFailure ? <ReadFailure {...couponFailure} screen={Route.SELECT_PAYMENT_METHOD} /> : <Loader />}
      </CheckoutStep>
    );
  }

  // The credit limit is compared with the basket's price after taxes; delivery and coupon enter
  // through the simulation, which was asked with the total.
  const offer = creditOfferOf(lender.client, lender.simulation, basket.prices.priceAfterTaxes, payment);
  // Credit counts only while the offer's reason is empty. If a later answer brings a reason, this
  // turns false, the selection falls back to DEFAULT and the button is disabled. ON_DELIVERY does
  // not depend on the offer.
  const isOnCredit = pressed === 'TOLVEK_CREDIT' && offer !== undefined && !offer.reason;
  const selected = pressed === 'TOLVEK_CREDIT' && !isOnCredit ? 'DEFAULT' : pressed;

  const handleSelectPaymentMethod = (option: PaymentOptionName) => {
    if (isLocked()) return;
    // A refused credit explains itself and leaves the earlier choice alone: with ON_DELIVERY
    // selected, pressing it shows the reason and cash stays selected.
    if (option === 'TOLVEK_CREDIT' && offer?.reason) setIsReasonShown(true);
    else setPressed(option);
  };

  const handleCreateOrder = () => {
    // The button still names the price of another payment: it has to be drawn, and pressed, anew.
    if (newestPress() !== pressed) return;
    // Only an explicit false sends the user back to the delivery step. When the params carry no
    // such function the call gives undefined, and the order goes on.
    if (isDayStillOffered?.() === false) {
      return currentFlow.pushToOrderConfirmationShipping({ details, basketPrices: params.basketPrices });
    }
    // The total goes out without interests, which only the button's label adds: 520000 cents with
    // interests of 3885 reads as 523885 on the button and is passed here as 520000.
    placeOrder({
      order: {
        basket,
        coupon: applied?.coupon,
        deliveryCost: amounts.delivery,
        deliveryDate: amounts.deliveryDate,
        withBill: isBillingRequested,
        paymentMethod: mapPaymentOption(selected),
        fiscalData,
      },
      total: amounts.total,
      onShortOfStock: details,
      // Passes on the kept copy, because the held basket may already be empty when this runs.
      onCodeSent: (orderId) =>
        leave(() =>
          currentFlow.pushToFinalCheckoutDetails({
            ...params,
            paymentMethodSelected: selected,
            orderId,
            ordered: basket,
          }),
        ),
    });
  };

  // Built once and placed in one of two spots: above cash normally, below it when the lender
  // refuses. A basket over the limit has a reason but is not blocked, so its card stays on top.
  const credit = offer && (
    <CreditOption
      offer={offer}
      checked={isOnCredit}
      isReasonShown={isReasonShown}
      onPress={() => handleSelectPaymentMethod('TOLVEK_CREDIT')}
    />
  );

  // The button is disabled by the held basket and not by the copy, so an emptied basket cannot be
  // ordered again from here. The Pressable comes last to lie over the whole step: while a reason
  // shows, the next press only closes it.
  return (
    <CheckoutStep step={2}>
      <ScrollView contentContainerStyle={stepContent}>
        <SectionLabel>{validation.selectPaymentMethod}</SectionLabel>
        {!offer?.isBlocked && credit}
        <CheckBlockButton
          checked={selected === 'ON_DELIVERY'}
          accessibilityLabel={payment.paymentOnDelivery}
          onPress={() => handleSelectPaymentMethod('ON_DELIVERY')}
        >
          <OptionCard title={payment.paymentOnDelivery} description={payment.inCash} />
        </CheckBlockButton>
        {offer?.isBlocked && credit}
      </ScrollView>
      <DumpDropShadowStyle>
        <Button.Primary
          title={payment.submitOrder + formatPriceMarketplace(amounts.total + (isOnCredit ? offer.interests : 0))}
          typographyProps={{ size: 14 }}
          isLoading={isPlacing}
          disabled={selected === 'DEFAULT' || !held?.basketItems.length}
          onPress={handleCreateOrder}
        />
      </DumpDropShadowStyle>
      {isReasonShown && (
        <Pressable
          role="button"
          aria-label={t.common.close}
          onPress={() => setIsReasonShown(false)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </CheckoutStep>
  );
}
