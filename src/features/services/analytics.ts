import { useAnalytics } from '@/ports/accessors';
import { useOnce } from '@/state/hooks/useOnce';
import { useSendAppsFlyerEventEvent } from '@/state/tracking';

export const PsRtaAnalyticsScreen = {
  ONBOARDING_WELCOME: 'ps_rta_onboarding_welcome',
  ONBOARDING_PERSONAL_DATA: 'ps_rta_onboarding_personal_data',
  ONBOARDING_PENDING: 'ps_rta_onboarding_pending',
  ONBOARDING_TECHNICAL_FAILED: 'ps_rta_onboarding_technical_failed',
  ONBOARDING_DUZURIRER_FAILED: 'ps_rta_onboarding_duzurIrer_failed',
  HOME: 'ps_rta_home',
  TRANSACTION_LIST: 'ps_rta_transactionList',
  ADD_MONEY: 'ps_rta_addMoney',
  ADD_MONEY_SPEI: 'ps_rta_addMoney_spei',
  ADD_MONEY_BANK: 'ps_rta_addMoney_bank',
  DETAILED_HISTORICAL_TXN: 'ps_rta_detailedHistoricalTXN',
  SHARE_TICKET_OPTIONS: 'ps_rta_shareTicketOptions',
  SHARE_TICKET_SUCCESS: 'ps_rta_shareTicketSuccess',
  CHECKOUT: 'ps_rta_checkout',
  CONFIRM_TXN: 'ps_rta_confirmTXN',
  SUCCESS_TXN: 'ps_rta_successTXN',
  FAILURE_TXN: 'ps_rta_failureTXN',
} as const;
export type PsRtaAnalyticsScreen = (typeof PsRtaAnalyticsScreen)[keyof typeof PsRtaAnalyticsScreen];

/** Records a screen view once for each opening: coming back from a later screen is none. */
export function useScreenView(name: PsRtaAnalyticsScreen) {
  const { analytics } = useAnalytics();
  useOnce(() => void analytics.setCurrentScreen(name));
}

/** Sends an attribution event once for each opening. */
export function useAttributionOnOpen(event: string) {
  const { sendAppsFlyerEvent } = useSendAppsFlyerEventEvent();
  useOnce(() => void sendAppsFlyerEvent(event, {}));
}
