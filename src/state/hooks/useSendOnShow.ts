import { useEffect } from 'react';
import { useSendAnalyticsEvent } from '../tracking';

/** Sends an analytics event when the caller first shows; with `isShown`, each time that turns true. */
export function useSendOnShow(event: string, isShown = true) {
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  useEffect(() => {
    if (isShown) void sendAnalyticsEvent(event);
  }, [event, isShown, sendAnalyticsEvent]);
}
