import { useEffect } from 'react';
import { unfailing } from '@/platform/kits/unfailing';
import { useAnalytics, useAppsFlyer, useBraze, useIsFocused } from '@/ports/accessors';

/* Single operations of the tracking ports. Nobody waits for them or handles their failures. */

/** For an event that is made from records: where one lacks a field, that event is lost, and nothing else. */
export const tell = (send: () => unknown) => void unfailing('Tracking', send);

export const useSendAnalyticsEvent = () => ({ sendAnalyticsEvent: useAnalytics().analytics.logEvent });
export const useRecordErrorAnalytics = () => ({ recordErrorAnalytics: useAnalytics().analytics.recordError });
export const useSendAnalyticsGTagViewItemEvent = () => ({
  sendAnalyticsGTagViewItemEvent: useAnalytics().analytics.logGTagViewItem,
});
export const useSendAnalyticsGTagSelectContentEvent = () => ({
  sendAnalyticsGTagSelectContentEvent: useAnalytics().analytics.logGTagSelectContentEvent,
});
export const useSendAnalyticsGTagSearchEvent = () => ({
  sendAnalyticsGTagSearchEvent: useAnalytics().analytics.logGTagSearchEvent,
});
export const useSendAnalyticsGTagViewPromotionEvent = () => ({
  sendAnalyticsGTagViewPromotionEvent: useAnalytics().analytics.logGTagViewPromotionEvent,
});

/** Records a view of the screen each time it gains the focus. */
export function useSetScreenAnalytics(screenName: string) {
  const { analytics } = useAnalytics();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void analytics.setCurrentScreen(screenName);
  }, [analytics, isFocused, screenName]);
}

export const useChangeBrazeUser = () => ({ changeBrazeUser: useBraze().braze.changeUser });
export const useSendBrazeEvent = () => ({ sendBrazeEvent: useBraze().braze.logEvent });
export const useSetBrazeUserPhoneNumber = () => ({ setBrazeUserPhoneNumber: useBraze().braze.setUserPhoneNumber });
export const useSetBrazeUserCity = () => ({ setBrazeUserCity: useBraze().braze.setUserCity });
export const useSendBrazePurchaseEvent = () => ({ sendBrazePurchaseEvent: useBraze().braze.logPurchaseEvent });
export const useSetBrazeCustomAttribute = () => ({ setBrazeCustomAttribute: useBraze().braze.setCustomAttribute });

export const useSendAppsFlyerEventEvent = () => ({ sendAppsFlyerEvent: useAppsFlyer().appsFlyer.logEvent });
