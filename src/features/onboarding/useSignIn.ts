import { useRef } from 'react';
import { AccessCodeExpired, NoCompanyRegisteredError, ShopkeeperNotFoundError, UnknownError } from '@/domain/errors';
import { isRefusal } from '@/domain/isRefusal';
import { UserInformation } from '@/domain/session/UserInformation';
import { isShopkeeperDemo } from '@/domain/session/UserRole';
import { EventType } from '@/domain/tracking/analytics';
import { AppsFlyerEventType } from '@/domain/tracking/attribution';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { RootFlowName } from '@/navigation/routes';
import { useAnalytics, useAppsFlyer, useBraze, useNavigation } from '@/ports/accessors';
import { useFetchMenuOptions } from '@/state/remoteConfiguration';
import { useAuthLogin, useAuthRegisterUser, useGetUserInformation } from '@/state/session';
import type { Step } from './useSteps';

/** Refused, and no known reason told. Here a 401 is an answer, too: it refuses the verification. */
const isUnexplainedNo = (error: unknown): error is UnknownError =>
  error instanceof UnknownError && (error.status === 401 || isRefusal(error));

/**
 * The ways that an accepted code opens, each in steps that can be taken again after a failure. Leading on is a step of
 * its own: it is left out for whoever has gone back.
 */
export function useSignIn(phoneNumber: string) {
  const { rootFlow } = useNavigation(RootFlowName.ONBOARDING);
  const { registerUser } = useAuthRegisterUser();
  const { login } = useAuthLogin();
  const user = useGetUserInformation({ enabled: false, retry: false });
  const menu = useFetchMenuOptions({ enabled: false });
  const tellWhoSignedIn = useTellWhoSignedIn();
  const mayExist = useRef(false);
  const wasVerificationUsed = useRef(false);

  /** A verification may count once, also where the answer was lost, and runs out: then only another code helps. */
  const unlessSpent = <T>(request: Promise<T>) =>
    request.catch((error: unknown) => {
      // A new one is not spent: what refuses it would refuse the next, too. And a 404 speaks of the account.
      const isSpent = wasVerificationUsed.current && isUnexplainedNo(error) && error.status !== 404;
      wasVerificationUsed.current = !isSpent;
      throw isSpent ? new AccessCodeExpired() : error;
    });

  /** A registration that seemed to fail may have made the account: then it is used, and no second one is created. */
  async function isRegistered() {
    if (!mayExist.current) return false;
    try {
      await unlessSpent(login({ phoneNumber }));
      return true;
    } catch (error) {
      // Only a clear refusal says that there is none, and of the known reasons only this one.
      if (error instanceof ShopkeeperNotFoundError || isUnexplainedNo(error)) return false;
      throw error;
    }
  }

  const register: Step = async () => {
    if (!(await isRegistered())) {
      await unlessSpent(registerUser()).catch((error: unknown) => {
        // A refused verification has made none, and looking for one would use up the next.
        mayExist.current = !(error instanceof AccessCodeExpired);
        throw error;
      });
    }
    return async () => rootFlow.resetToRegistration({ toAccountCreated: true });
  };

  const signIn: Step = async () => {
    const role = await unlessSpent(login({ phoneNumber }));
    return isShopkeeperDemo(role) ? readDemoUser : readUser;
  };

  /** A shop that waits for approval exists already: registering again would make a second one. */
  const readDemoUser: Step = async () => {
    try {
      return await readUser();
    } catch (error) {
      if (!(error instanceof NoCompanyRegisteredError)) throw error;
      return async () => rootFlow.resetToRegistration({ toAccountCreated: true, phoneNumber });
    }
  };

  const readUser: Step = async () => {
    const { data } = await user.refetch({ throwOnError: true });
    return async () => {
      // Without them the home lacks two tabs, and reads them again. Nobody is kept out for that.
      await menu.refetch();
      return () => goHome(data!);
    };
  };

  async function goHome(userInformation: UserInformation) {
    tellWhoSignedIn(userInformation);
    rootFlow.resetToHome();
  }

  return { register, signIn };
}

function useTellWhoSignedIn() {
  const { analytics } = useAnalytics();
  const { appsFlyer } = useAppsFlyer();
  const { braze } = useBraze();

  return (userInformation: UserInformation) => {
    const { phoneNumber, shopNetsuiteId } = userInformation;
    void appsFlyer.logEvent(AppsFlyerEventType.LOGIN, {});
    void analytics.logEvent(EventType.USER_LOGIN);
    // Without a number to change to, the engagement service would write to the profile of the shop before.
    if (!shopNetsuiteId) return;
    braze.changeUser({ user_id: shopNetsuiteId });
    braze.setUserPhoneNumber(phoneNumber);
    braze.setUserCity(UserInformation.getShopCity(userInformation) ?? '');
    braze.logEvent(BrazeEventType.SESSION_START, { phoneNumber });
  };
}
