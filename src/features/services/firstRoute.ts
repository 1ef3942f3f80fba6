import type { ServicePaymentFlow } from '@/domain/services/account';
import { OnboardingStatus } from '@/domain/services/vocabulary';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';

export const isActivated = (flow?: ServicePaymentFlow) =>
  flow?.status ? flow.status === OnboardingStatus.SUCCESSFUL : Boolean(flow?.onboardingCompleted);

/** Where the services begin, by the last read of the account's state. */
export function firstRoute({ data, isError }: { data?: ServicePaymentFlow; isError?: boolean }): Route {
  if (isError) return Route.SERVICE_AND_CHARGES_MAIN_ERROR;
  if (isActivated(data)) return Route.SERVICE_AND_CHARGES_MAIN_HOME;
  return data?.status === OnboardingStatus.PENDING || data?.status === OnboardingStatus.STARTED
    ? Route.SERVICE_AND_CHARGES_ONBOARDING_ACTIVATE_SERVICE_PENDING
    : Route.SERVICE_AND_CHARGES_ONBOARDING_WELCOME;
}

/** Both stay in the stack until their result has been left. */
const sendingMoney: string[] = [Route.SERVICE_AND_CHARGES_CHARGE, Route.SERVICE_AND_CHARGES_BANK_DEPOSIT];

/** Whether starting over could wipe a request under way or its result, such as a ticket with its PIN. */
export const holdsMoney = (routes: readonly { name: string }[]) =>
  routes.some(({ name }) => sendingMoney.includes(name));

/** What decides whether the stack stays: where it stands, and the last read of the account's state. */
export interface Standing {
  isFocused: boolean;
  isAtHome: boolean;
  isHoldingMoney: boolean;
  /** Since the services were opened. */
  hasRead: boolean;
  isReadable: boolean;
  isActive: boolean;
}

/** The route on which the stack is built: the same as before, or none while the account's state is read anew. */
export function nextStart(start: Route | undefined, before: Standing, now: Standing): Route | undefined {
  const isInQuestion = !now.isActive || (start === Route.SERVICE_AND_CHARGES_MAIN_ERROR && !now.isReadable);
  if (now.isFocused && !before.isFocused && isInQuestion && !now.isHoldingMoney) return undefined;
  // An account that was active sells while its state is read. A failure closes the home, but nothing begun there.
  const hasFailed = now.hasRead && !before.hasRead && !now.isReadable;
  return start && hasFailed && now.isAtHome ? Route.SERVICE_AND_CHARGES_MAIN_ERROR : start;
}
