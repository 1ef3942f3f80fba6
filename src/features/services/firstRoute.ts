import type { ServicePaymentFlow } from '@/domain/services/account';
import { OnboardingStatus } from '@/domain/services/vocabulary';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';

const isActivated = (flow?: ServicePaymentFlow) =>
  flow?.status ? flow.status === OnboardingStatus.SUCCESSFUL : Boolean(flow?.onboardingCompleted);

/** Where the services begin, by the last read of the account's state. */
export function firstRoute({ data, isError }: { data?: ServicePaymentFlow; isError?: boolean }): Route {
  if (isError) return Route.SERVICE_AND_CHARGES_MAIN_ERROR;
  if (isActivated(data)) return Route.SERVICE_AND_CHARGES_MAIN_HOME;
  return data?.status === OnboardingStatus.PENDING || data?.status === OnboardingStatus.STARTED
    ? Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_PENDING
    : Route.SERVICE_AND_CHARGES_ONBOARDING_WELCOME;
}

/** Elsewhere something is being paid, typed or told that starting over would wipe. */
const resting: string[] = [
  Route.SERVICE_AND_CHARGES_MAIN_HOME,
  Route.SERVICE_AND_CHARGES_MAIN_ERROR,
  Route.SERVICE_AND_CHARGES_ONBOARDING_WELCOME,
  Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_FORM,
  Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_PENDING,
  Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_ERROR,
];

/** What decides whether the services start over. */
export interface Standing {
  isFocused: boolean;
  wasFocused: boolean;
  /** The route in front. */
  top: string;
  /** The route that the account's state asks for; absent where a failed read changes nothing. */
  dueStart?: Route;
}

/** The route on which the services begin: the same as before, or none while the account's state is read anew. */
export function nextStart(start: Route, now: Standing): Route | undefined {
  if (!now.isFocused || !resting.includes(now.top)) return start;
  const due = now.dueStart ?? start;
  // Each return asks whether the account is active by now. Only another state closes a form that is being filled in.
  const isInQuestion =
    due !== Route.SERVICE_AND_CHARGES_MAIN_HOME &&
    now.top !== Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_FORM;
  return isInQuestion && !now.wasFocused ? undefined : due;
}
