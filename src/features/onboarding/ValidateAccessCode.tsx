/*
 * Shows the field for the access code and turns the state of `useAccessCode` into what the person
 * sees: a message, a spinner, a retry button or, after too many wrong codes, a modal that leads
 * back to the phone entry. Typed text goes to `changeCode`, which starts the check by itself at
 * full length, so there is no submit button. Another code is asked for through `resend`.
 */
import { useRef } from 'react';
import { ActivityIndicator, View, type TextInput } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CustomModal } from '@/components/modals/CustomModal';
import { OtherChannelButton } from '@/components/phoneCheck/sendButtons';
import { stylesValidateAccessCode } from '@/components/phoneCheck/styles';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { TextField } from '@/components/textFields/TextField';
import { COLORS } from '@/components/tokens/colors';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { withoutCountryCode } from '@/domain/phoneNumber';
import { EventType } from '@/domain/tracking/analytics';
import { OnboardingFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useOnce } from '@/state/hooks/useOnce';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useSendAnalyticsEvent, useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { ContainerInputDump } from './ContainerInputDump';
import { useAccessCode } from './useAccessCode';

/**
 * The counts 0 to 2 leave the field usable, and the third wrong code brings up the modal. Expired
 * codes and failed requests do not count.
 */
const ALLOWED_TRIES = 3;

/** Checks the code that was sent; what it grants decides where the shop keeper goes. */
export function ValidateAccessCode() {
  const { t } = useTranslation();
  // `validationType` stays what the route said, even after a code was sent by the other channel.
  // Which channel the next check names is kept in `useAccessCode`.
  const { phoneNumber, validationType } = useParams(OnboardingFlowScreen.VALIDATE_ACCESS_CODE);
  const { currentFlow } = useNavigation(RootFlowName.ONBOARDING);
  const { message, setMessage, wrongCodes, setWrongCodes, changeCode, resend, isLocked, isWaiting, retry } =
    useAccessCode({ phoneNumber, validationType });
  // Who waits for a code by one channel may ask for it by the other.
  const link = useSubmit(resend);
  const otherChannel = useSubmit(resend);
  const field = useRef<TextInput>(null);
  // The ref is read when the callback runs: during the first render it is still null.
  useArrival(() => field.current?.focus());

  // The modal hangs on the count alone, so setting it to zero is what takes the modal away.
  function goBackToPhoneValidation() {
    setWrongCodes(0);
    currentFlow.resetToValidatePhone();
  }

  // The field is locked while a check runs and once a code is accepted. The spinner also shows
  // while another code is being requested, when typing stays possible.
  return (
    <ContainerInputDump style={{ subContent: stylesValidateAccessCode.content }}>
      {/* Gone at once: while it faded it would keep the focus from the phone field. */}
      {wrongCodes >= ALLOWED_TRIES && (
        <CustomModal.Vertical
          visible
          title={t.validateAccessCode.exceededTheNumberOfTries}
          topActionLabel={t.validateAccessCode.introduceMyPhoneAgain}
          topAction={goBackToPhoneValidation}
        >
          <TypographyLegacy.Caption>{t.validateAccessCode.introduceYourPhoneAgain}</TypographyLegacy.Caption>
        </CustomModal.Vertical>
      )}
      <View style={stylesValidateAccessCode.stack}>
        <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER}>
          {t.validateAccessCode.validateTheCodeThatWeSent(validationType)}
        </TypographyLegacy.H2>
        <TypographyLegacy.Caption alignment={FontAlignment.CENTER} color={FontColor.MEDIUM}>
          {t.validateAccessCode.toTheNumber}
          <TypographyLegacy.CaptionSemiBold>{withoutCountryCode(phoneNumber)}</TypographyLegacy.CaptionSemiBold>
        </TypographyLegacy.Caption>
        <TextField.AccessCode
          ref={field}
          onChangeText={changeCode}
          onResendCode={link.submit}
          disabled={isLocked}
          errorMsg={message}
          setErrorMsg={setMessage}
          validationType={validationType}
        />
        <OtherChannelButton validationType={validationType} onPress={otherChannel.submit} />
        {isWaiting && (
          <ActivityIndicator accessibilityLabel={t.common.loading} size="large" color={COLORS.PRIMARY[500]} />
        )}
        {retry && <Button.Primary title={t.common.retry} onPress={retry} />}
      </View>
    </ContainerInputDump>
  );
}

function useArrival(focusField: () => void) {
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);
  useSetScreenAnalytics(OnboardingFlowScreen.VALIDATE_ACCESS_CODE);

  // The event is not awaited, so the focus does not depend on whether it gets through.
  useOnce(() => {
    void sendAnalyticsEvent(EventType.REGISTER_AUTHENTICATION_CODE);
    focusField();
  });
}
