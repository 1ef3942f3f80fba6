import { useBackButtonHandler } from '@/components/screens/useBackButtonHandler';
import { EventType } from '@/domain/tracking/analytics';
import { FinancesPropagaFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useAnalytics, useNavigation } from '@/ports/accessors';
import { useOnce } from '@/state/hooks/useOnce';
import { useUserLocationId } from '@/state/session';

/** By page, the event of going back from it. A form first tells how many of its fields were filled. */
const backEvents: Record<Page, { back: string; filled?: string }> = {
  [Route.HOME_A]: { back: EventType.CLICK_PROPAGA_CONTINUE_WELCOME_BACK_A },
  [Route.HOME_B]: { back: EventType.CLICK_PROPAGA_CONTINUE_WELCOME_BACK_B },
  [Route.APPLICANT_FORM]: {
    filled: EventType.PROPAGA_PERSONAL_DATA_INPUTS_FILLED,
    back: EventType.CLICK_PROPAGA_PERSONAL_DATA_BACK,
  },
  [Route.REFERENCE_FORM]: {
    filled: EventType.PROPAGA_REFERENCES_DATA_INPUTS_FILLED,
    back: EventType.CLICK_PROPAGA_REFERENCES_DATA_BACK,
  },
  [Route.CODE_FORM]: { back: EventType.CLICK_PROPAGA_CONTINUE_OTP_BACK },
};

export type Page = (typeof Route)['HOME_A' | 'HOME_B' | 'APPLICANT_FORM' | 'REFERENCE_FORM' | 'CODE_FORM'];

/** By test group, the event of the button that closes the sheet about the lender. */
export const lookUpEvent = {
  A: EventType.CLICK_PROPAGA_LEADER_INFO_BACK_A,
  B: EventType.CLICK_PROPAGA_LEADER_INFO_BACK_B,
};

export function useRecordBack() {
  const { analytics } = useAnalytics();
  return (page: Page, count?: number) => {
    const { back, filled } = backEvents[page];
    if (filled) void analytics.logEvent(filled, { count });
    void analytics.logEvent(back);
  };
}

/** What each page of the application does: it records its view once, and the back key as its header does the arrow. */
export function usePropagaPage(page: Page, countInputsFilled?: () => number) {
  const { analytics } = useAnalytics();
  const { rootFlow, currentFlow } = useNavigation(RootFlowName.FINANCES_PROPAGA);
  const { userLocationId } = useUserLocationId();
  const recordBack = useRecordBack();

  useOnce(() => void analytics.setCurrentScreen(page));

  function handleToBack() {
    recordBack(page, countInputsFilled?.());
    rootFlow.goToPreviousScreen();
    return true;
  }
  useBackButtonHandler({ customHandler: handleToBack });

  return {
    currentFlow,
    recordClick: (event: string) => void analytics.logEvent(event, { location_id: userLocationId }),
  };
}
