import { useState } from 'react';
import type { Coupon } from '@/domain/marketplace/Coupon';
import { removeSpaces } from '@/domain/text';
import { EventType } from '@/domain/tracking/analytics';
import type { CouponsParams } from '@/navigation/checkoutParams';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useFetchBasket } from '@/state/basket';
import { useFetchCouponByMask, useFetchCouponsOrderUsageSummary } from '@/state/coupons';
import { useHandleGlobalError } from '@/state/errorBus';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { checkedCoupon, isAboutTheCoupon } from './checkedCoupon';

interface Input {
  typedMask: string;
  selectedCoupon?: Coupon;
}

const NOTHING: Input = { typedMask: '' };

/** A coupon is chosen or typed, priced for the order, and taken back to the payment summary. */
export function useCouponCheck({ deliveryCost, deliveryDate, basketPrices }: CouponsParams) {
  const { currentFlow } = useNavigation(RootFlowName.BASKET_CHECKOUT);
  const { leave } = useLeaving();
  const { handleGlobalError } = useHandleGlobalError();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { basket } = useFetchBasket();
  const { fetchCouponByMask } = useFetchCouponByMask();
  const { fetchCouponsOrderUsageSummary } = useFetchCouponsOrderUsageSummary();
  const [input, setInput, newestInput] = useFreshState(NOTHING);
  /** How the last check ended; the words are the service's. */
  const [result, setResult] = useState<{ error: boolean; errorText?: string }>();
  const refuse = (errorText = '') => setResult({ error: true, errorText });

  async function validateSelectedCoupon(coupon: Coupon) {
    if (!basket || deliveryCost === undefined || !deliveryDate) return;
    const order = { basket, deliveryCost, deliveryDate, paymentMethod: 'CASH', withBill: false } as const;
    const { results } = await fetchCouponsOrderUsageSummary({ ...order, coupons: [coupon] });
    if (results.length !== 1) return refuse();
    const priced = results[0]!;
    if (priced.failReason) return refuse(priced.failReason);

    setResult({ error: false });
    leave(() =>
      currentFlow.pushToOrderConfirmationPayment({
        orderConfirmationPaymentParamsMask: checkedCoupon(coupon, basket, priced),
        basketPrices,
      }),
    );
  }

  async function validateTypedMask(typed: string) {
    const { isValid, coupon, reasons } = await fetchCouponByMask(typed);
    return isValid && coupon ? validateSelectedCoupon(coupon) : refuse(String(reasons ?? ''));
  }

  const { submit: handleApplyCoupon, isSubmitting: isChecking } = useSubmit(async () => {
    const { typedMask, selectedCoupon } = newestInput();
    const mask = selectedCoupon?.couponMask ?? typedMask;
    if (!mask) return;
    sendAnalyticsEvent(selectedCoupon ? EventType.APPLY_COUPON_LIST : EventType.APPLY_COUPON_INPUT, {
      Mascara: mask,
    }).catch((failure: unknown) => console.error('A coupon event was not sent', failure));
    setResult(undefined);
    const check = selectedCoupon ? validateSelectedCoupon(selectedCoupon) : validateTypedMask(typedMask);
    await check.catch((error: unknown) => {
      refuse();
      if (!isAboutTheCoupon(error)) handleGlobalError({ error });
    });
  });

  return {
    ...input,
    result,
    isChecking,
    canApply: Boolean(input.selectedCoupon ?? input.typedMask),
    handleApplyCoupon,
    handleCouponMaskTextInputChange: (text: string) => {
      if (isChecking) return;
      setInput({ typedMask: removeSpaces(text) });
      setResult(undefined);
    },
    handleCouponSelect: (coupon: Coupon) => {
      if (isChecking) return;
      const isChosen = coupon.couponMask === newestInput().selectedCoupon?.couponMask;
      setInput(isChosen ? NOTHING : { ...NOTHING, selectedCoupon: coupon });
      setResult(undefined);
    },
  };
}
