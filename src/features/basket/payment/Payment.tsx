import { Pressable, ScrollView } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CreditBanner } from '@/components/financing/CreditBanner';
import { Banner } from '@/components/notices/Banner';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { TextField } from '@/components/textFields/TextField';
import { lookUpTerms } from '@/domain/financing/vocabulary';
import type { BasketPrices } from '@/domain/marketplace/Basket';
import type { CheckedCoupon } from '@/navigation/checkoutParams';
import { welcomePageOf } from '@/navigation/financingFlows';
import { BasketCheckoutFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useCheckCreditStatus } from '@/state/financing';
import { useIsSeen } from '@/state/hooks/useIsSeen';
import { useOnce } from '@/state/hooks/useOnce';
import { useFetchOrdersList } from '@/state/orders';
import { useFetchPaymentOptions } from '@/state/payments';
import { useFetchTermsAndPolitics } from '@/state/remoteConfiguration';
import { useTranslation } from '@/texts/TranslationProvider';
import { stepContent } from '../CheckoutStep';
import { PaymentLoader } from '../loaders';
import { SectionLabel } from '../SectionLabel';
import { BasketBreakdown } from './BasketBreakdown';
import { useLender } from './useLender';
import type { OrderAmounts } from './useOrderAmounts';

interface PaymentProps {
  amounts: OrderAmounts;
  basketPrices: BasketPrices;
  applied?: CheckedCoupon;
  removeCoupon: () => void;
  /** Also after the amounts were gone for a while. */
  onShown: () => void;
}

/** The prices, the coupon, and the lender's offer for a shop that has one. */
export function Payment({ amounts, basketPrices, applied, removeCoupon, onShown }: PaymentProps) {
  const { t } = useTranslation();
  const { payment, validation } = t.basketCheckout;
  const { currentFlow, rootFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { options, error, refetch } = useFetchPaymentOptions();
  const { isLoading: isLoadingOrders } = useFetchOrdersList(10);
  const { data: creditStatus, isLoading: isLoadingCredit } = useCheckCreditStatus();
  const lender = creditStatus?.preAuthorized;
  const terms = useFetchTermsAndPolitics(lookUpTerms[lender ?? 'PROPAGA'], { enabled: Boolean(lender) });

  // The last step waits for these answers, and asks no more.
  useLender(amounts.total, { enabled: useIsSeen() });

  const isReady = Boolean(options) && !isLoadingCredit && !terms.isFetching;
  useOnce(onShown, isReady);

  if (!options && error)
    return <ReadFailure error={error} screen={Route.ORDER_CONFIRMATION_PAYMENT} onRetry={refetch} />;
  if (!isReady) return <PaymentLoader />;

  const items = applied?.couponValidation.excludedItems ?? [];
  const onExcludedItems = items.length ? () => currentFlow.pushToExcludedItems({ items }) : undefined;
  const navigateToCouponsScreen = () =>
    rootFlow.pushToCoupons({
      deliveryCost: amounts.delivery,
      deliveryDate: amounts.deliveryDate,
      paymentMethod: 'CASH',
      basketPrices,
    });
  const openOnboarding = () =>
    rootFlow.pushToFinancesPropaga(welcomePageOf(creditStatus), {
      propagaCreditData: creditStatus?.propagaCreditData,
      termsAndConditions: terms.data,
    });

  return (
    <ScrollView contentContainerStyle={stepContent}>
      <SectionLabel>{validation.paymentSummary}</SectionLabel>
      <BasketBreakdown {...amounts} onExcludedItems={onExcludedItems} />
      {applied && <SectionLabel>{t.common.coupons}</SectionLabel>}
      {applied && (
        <TextField.Coupon
          label={payment.coupons}
          value={applied.couponMask}
          editable={false}
          isValidated
          isLoading={isLoadingOrders}
          helperText={payment.couponApplied(applied.coupon)}
        />
      )}
      {onExcludedItems && (
        <Pressable role="button" onPress={onExcludedItems}>
          <Banner.Notification rounded {...payment.couponValidationBanner} />
        </Pressable>
      )}
      {applied ? (
        <Button.Tertiary small icon="trash" title={validation.removeCoupon} onPress={removeCoupon} />
      ) : (
        <Button.Tertiary small icon="ticket" title={validation.seeCouponList} onPress={navigateToCouponsScreen} />
      )}
      {lender === 'PROPAGA' && creditStatus?.propagaCreditData && (
        <CreditBanner lender={lender} onPress={openOnboarding} />
      )}
    </ScrollView>
  );
}
