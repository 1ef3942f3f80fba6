import { useRef } from 'react';
import { NetworkError } from '../../domain/errors';
import { UserInformation } from '../../domain/session/UserInformation';
import { isShopkeeperDemo } from '../../domain/session/UserRole';
import { EventType } from '../../domain/tracking/analytics';
import { AppsFlyerEventType } from '../../domain/tracking/attribution';
import { BrazeEventType } from '../../domain/tracking/engagement';
import { RootFlowName } from '../../navigation/routes';
import { useAnalytics, useAppsFlyer, useBraze, useNavigation } from '../../ports/accessors';
import { useFetchMenuOptions } from '../../state/remoteConfiguration';
import { useAuthLogin, useAuthRegisterUser, useGetUserInformation } from '../../state/session';
import type { Step } from './useSteps';

/** The ways that an accepted code opens, each in steps that can be taken again after a failure. */
export function useSignIn(phoneNumber: string) {
  const { rootFlow } = useNavigation(RootFlowName.ONBOARDING);
  const { registerUser } = useAuthRegisterUser();
  const { login } = useAuthLogin();
  const user = useGetUserInformation({ enabled: false, retry: false });
  const menu = useFetchMenuOptions({ enabled: false });
  const tellWhoSignedIn = useTellWhoSignedIn();
  const wasAnswerLost = useRef(false);

  /** After a lost answer the account may be there: then it is used, and no second one is created. */
  async function isRegistered() {
    if (!wasAnswerLost.current) return false;
    try {
      await login({ phoneNumber });
      return true;
    } catch (error) {
      if (error instanceof NetworkError) throw error;
      return false;
    }
  }

  const register: Step = async () => {
    if (!(await isRegistered())) {
      await registerUser().catch((error: unknown) => {
        wasAnswerLost.current = error instanceof NetworkError;
        throw error;
      });
    }
    rootFlow.resetToRegistration({ toAccountCreated: true });
  };

  const signIn: Step = async () => {
    const role = await login({ phoneNumber });
    if (!isShopkeeperDemo(role)) return readUser;
    rootFlow.resetToRegistration({ toAccountCreated: true, phoneNumber });
  };

  const readUser: Step = async () => {
    const { data } = await user.refetch({ throwOnError: true });
    return () => goHome(data!);
  };

  async function goHome(userInformation: UserInformation) {
    await menu.refetch({ throwOnError: true });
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
    const { phoneNumber, shopNetsuiteId = '' } = userInformation;
    void appsFlyer.logEvent(AppsFlyerEventType.LOGIN, {});
    void analytics.logEvent(EventType.USER_LOGIN);
    braze.changeUser({ user_id: shopNetsuiteId });
    braze.setUserPhoneNumber(phoneNumber);
    braze.setUserCity(UserInformation.getShopCity(userInformation) ?? '');
    braze.logEvent(BrazeEventType.SESSION_START, { phoneNumber });
  };
}
