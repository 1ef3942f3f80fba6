/*
 * Takes a phone number, asks for an access code by the chosen channel and moves on to the code
 * entry. The buttons get `handleSubmit` from `useValidatePhone`, which in turn holds the `submit`
 * that runs `sendCreateAccessRequest`. A failure goes to the entry's own `catchError` first, and
 * to the global handler only if that throws.
 */
import { View } from 'react-native';
import { PhoneField } from '@/components/phoneCheck/PhoneField';
import { ValidatePhoneButtonsDump } from '@/components/phoneCheck/sendButtons';
import { ValidatePhoneStyle } from '@/components/phoneCheck/styles';
import { useValidatePhone } from '@/components/phoneCheck/useValidatePhone';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { ValidationType } from '@/domain/session/accessCode';
import { parsePhoneNumber } from '@/domain/text';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { OnboardingFlowScreen, RootFlowName } from '@/navigation/routes';
import { useKeyboard, useNavigation } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOnce } from '@/state/hooks/useOnce';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useAuthRequestAccessCode } from '@/state/session';
import { useSendAnalyticsEvent, useSendBrazeEvent, useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { ContainerInputDump } from './ContainerInputDump';

/** The shop keeper's number, and the channel by which the code is to come. */
export function ValidatePhone() {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.ONBOARDING);
  const { keyboard } = useKeyboard();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { handleGlobalError } = useHandleGlobalError();
  const { requestAccessCode, isError, isLoading, reset } = useAuthRequestAccessCode();
  // The function is hoisted, so it can be handed over before it is declared. It reads `hasLeft`,
  // which is set further down, only when it is called after the render.
  const { submit } = useSubmit(sendCreateAccessRequest);
  const { inputRef, ...entry } = useValidatePhone(isError, reset, submit);
  const { hasLeft } = useLeaving();
  useArrival(() => inputRef.current?.focus());

  // What `catchError` throws is what the global handler gets. A failure from which it returns
  // counts as dealt with.
  function report(failure: unknown) {
    try {
      entry.catchError(failure);
    } catch (error) {
      handleGlobalError({ error, screen: RootFlowName.ONBOARDING });
    }
  }

  // The number is parsed once, and the same value goes into the request and to the next screen, so
  // the code is checked against the number it was requested for.
  async function sendCreateAccessRequest(channel: ValidationType, typed: string) {
    const phoneNumber = parsePhoneNumber(typed);
    try {
      await requestAccessCode({ phoneNumber, notificationChannel: channel });
    } catch (failure) {
      // Whoever has left is not told of the failure. The `return` holds either way: no event and
      // no navigation follow a failed request.
      if (!hasLeft()) report(failure);
      return;
    }
    // An answer that comes late must not push the code entry over whatever is open by then.
    if (hasLeft()) return;
    keyboard.dismiss();
    void sendAnalyticsEvent(EventType.USER_VALIDATES_PHONE);
    currentFlow.pushToValidateAccessCode({ phoneNumber, validationType: channel });
  }

  return (
    <ContainerInputDump>
      <View style={ValidatePhoneStyle.container}>
        <View>
          <TypographyLegacy.H2 role="heading">{t.validatePhone.validateYourPhone}</TypographyLegacy.H2>
          <PhoneField ref={inputRef} entry={entry} hasRequestFailed={isError} style={ValidatePhoneStyle.input} />
        </View>
        <ValidatePhoneButtonsDump isLoading={isLoading} handleSubmit={entry.handleSubmit} />
      </View>
    </ContainerInputDump>
  );
}

/**
 * The status bar is set on focus because this screen stays mounted beneath the code entry: coming
 * back mounts nothing anew.
 */
function useArrival(focusField: () => void) {
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();
  useSetScreenAnalytics(OnboardingFlowScreen.VALIDATE_PHONE);
  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.WHITE);

  useOnce(() => {
    sendBrazeEvent(BrazeEventType.FUNNEL_FIRST_STEP);
    void sendAnalyticsEvent(EventType.REGISTER_PHONE);
    focusField();
  });
}
