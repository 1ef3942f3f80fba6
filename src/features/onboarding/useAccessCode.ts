/*
 * Checks an access code as soon as it has its full length, then registers the person or signs them
 * in. `changeCode` wraps the code in a step and hands it to `useSteps`, which runs it and whatever
 * step it returns. Failures of all these steps come back to `handleLocalError`. `isAccepted` keeps
 * the field locked from the moment a code is taken until `refuse` opens it again.
 */
import { useRef, useState } from 'react';
import {
  AccessCodeExpired,
  AccessCodeNotFoundError,
  NoCompanyRegisteredError,
  ShopkeeperDisabledError,
  UnknownError,
} from '@/domain/errors';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { ACCESS_CODE_LENGTH } from '@/domain/session/accessCode';
import type { UserRole } from '@/domain/session/UserRole';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName } from '@/navigation/routes';
import type { AccessCodeParams } from '@/navigation/signInParams';
import { useKeyboard, useNavigation } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useAuthRequestAccessCode, useAuthVerifyAccess } from '@/state/session';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { useErrorTranslation } from '@/texts/useErrorTranslation';
import { useSignIn } from './useSignIn';
import { useSteps, type Step } from './useSteps';

/** The code that is typed, its check, and what follows from it. */
export function useAccessCode({ phoneNumber, validationType }: AccessCodeParams) {
  const { t } = useTranslation();
  const { translateError } = useErrorTranslation();
  const { rootFlow } = useNavigation(RootFlowName.ONBOARDING);
  const { keyboard } = useKeyboard();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { handleGlobalError } = useHandleGlobalError();
  const { requestAccessCode, isLoading: isResending } = useAuthRequestAccessCode();
  const { verifyAccess } = useAuthVerifyAccess();
  const { register, signIn } = useSignIn(phoneNumber);
  const { take, forget, isUnderWay, retry } = useSteps(handleLocalError);
  const { hasLeft } = useLeaving();

  const [message, setMessage] = useState('');
  const [wrongCodes, setWrongCodes] = useState(0);
  const [isAccepted, setIsAccepted] = useState(false);
  /** The channel of the last code that was sent: it belongs to the next check. */
  const lastChannel = useRef(validationType);
  /** The code whose check had no answer. */
  const uncertainCode = useRef<string>(undefined);

  const report = (error: unknown) => handleGlobalError({ error, screen: RootFlowName.ONBOARDING });

  function refuse(reason = '') {
    setIsAccepted(false);
    setMessage(reason);
  }

  // True means that the person can act on the failure or is led elsewhere, so no retry is offered.
  // False leaves the failed step to be repeated. A code can also turn out expired in a step after
  // the check, and `refuse` then unlocks the field.
  function handleLocalError(error: unknown) {
    if (error instanceof AccessCodeNotFoundError) {
      setWrongCodes((count) => count + 1);
      refuse(t.validateAccessCode.theCodeIsIncorrect);
    } else if (error instanceof AccessCodeExpired) {
      refuse(translateError(error));
    } else if (error instanceof ShopkeeperDisabledError) {
      rootFlow.resetToRegistration({ toReactivateAccount: true, phoneNumber });
    } else if (error instanceof NoCompanyRegisteredError) {
      rootFlow.resetToRegistration();
    } else {
      report(error);
      return false;
    }
    return true;
  }

  const check =
    (accessCode: string): Step =>
    async () => {
      // The channel is read when the request is made, since a resend may have changed it after the
      // screen opened.
      const request = { accessCode, phoneNumber, notificationChannel: lastChannel.current };
      const role = await verifyAccess(request).catch((error: unknown) => {
        // A code is taken once: the check without an answer may have used it up.
        if (error instanceof AccessCodeNotFoundError && uncertainCode.current === accessCode) {
          // A check gets no answer, and its retry with the same code is told "not found": the
          // person reads that the code has expired, and `wrongCodes` stays as it was.
          throw new AccessCodeExpired();
        }
        if (mayHaveBeenDone(error)) uncertainCode.current = accessCode;
        throw error;
      });
      void sendAnalyticsEvent(EventType.USER_VALIDATES_ACCESS_CODE);
      const ways: Partial<Record<UserRole, Step>> = { REGISTER_ALLOWED: register, LOGIN_ALLOWED: signIn };
      const way = ways[role];
      if (!way) throw new UnknownError(`The access code grants ${role}`);
      // Set only once a way is found, so a role without one does not lock the field. If a later
      // step fails and can be retried, the field stays locked and the retry goes on from that
      // step.
      setIsAccepted(true);
      return way;
    };

  // Each change drops the old retry, which would otherwise repeat the check of a code that is no
  // longer in the field.
  function changeCode(code: string) {
    setMessage('');
    forget();
    if (code.length < ACCESS_CODE_LENGTH) return;
    keyboard.dismiss();
    take(check(code));
  }

  async function resend(channel = validationType) {
    try {
      await requestAccessCode({ phoneNumber, notificationChannel: channel });
      // Only after success: if the request fails, the earlier code and its channel still belong
      // together.
      lastChannel.current = channel;
    } catch (error) {
      if (!hasLeft()) report(error);
    }
  }

  return {
    message,
    setMessage,
    wrongCodes,
    setWrongCodes,
    changeCode,
    resend,
    isLocked: isUnderWay || isAccepted,
    isWaiting: isUnderWay || isResending,
    retry,
  };
}
