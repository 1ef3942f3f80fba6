/*
 * Asks whether the shop is a client already and, if so, for its number and visit days. A "no" or a
 * skip leads straight on to the address search; a "yes" is checked locally first and then looked
 * up on the server. The answer, the number and the days are kept with getters for their newest
 * values, because leaving the field and pressing a button can happen before the next render. Each
 * change drops a running look-up, so that its reply cannot be applied to other input.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { update3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { Picture } from '@/components/pictures/Picture';
import { FormScreen } from '@/components/screens/FormScreen';
import { TabSelector } from '@/components/selectors/TabSelector';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { TextField } from '@/components/textFields/TextField';
import { COLORS } from '@/components/tokens/colors';
import { FontSize, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { isRefusal } from '@/domain/isRefusal';
import { UserInformation } from '@/domain/session/UserInformation';
import { isValidationPending } from '@/domain/shop';
import { EventType } from '@/domain/tracking/analytics';
import type { WeekDay } from '@/domain/weekDay';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useNetsuiteIdContext } from '@/state/holders/netsuiteId';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSendOnShow } from '@/state/hooks/useSendOnShow';
import { useFetchNetsuiteExternalIdInfo } from '@/state/session';
import { useSupportChat } from '@/state/useSupportChat';
import { useTranslation } from '@/texts/TranslationProvider';
import { ClientAnswer, clientErrors, hasErrors, type ClientErrors } from './clientNumber';
import { HelpClientNetsuiteIdVerificationModal, SkipClientNetsuiteIdVerificationModal } from './ClientNumberDialogs';
import { WorkableWeekDaysSelector } from './WorkableWeekDaysSelector';

/**
 * One name for the route parameters, the support chat and the error reports.
 */
const screen = RegistrationFlowScreen.CLIENT_ID_VERIFICATION;

/** Asks whether the shop buys here already, and by which number. Leaving the field leads on like the button. */
export function ClientNetsuiteIdVerification() {
  const { t } = useTranslation();
  const texts = t.alreadyClient;
  const { address } = useParams(RegistrationFlowScreen.CLIENT_ID_VERIFICATION);
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { handleGlobalError } = useHandleGlobalError();
  const openWhatsapp = useSupportChat(screen);
  const { setId, clearId } = useNetsuiteIdContext();
  // Resetting the mutation does not abort the request; it detaches this screen from it, so the
  // callbacks passed to lookUp no longer run and isPending turns false.
  const { mutate: lookUp, isPending: isLookingUp, reset: forgetLookUp } = useFetchNetsuiteExternalIdInfo();
  const { hasLeft, inFront, leave } = useLeaving();
  // 60 percent of the window: 400 wide gives a picture of 240 by 240. The hook keeps it right when
  // the window turns or is resized.
  const pictureSide = useWindowDimensions().width * 0.6;

  // The empty string stands for "not answered yet" and keeps the continue button disabled.
  const [answer, setAnswer, freshAnswer] = useFreshState<ClientAnswer | ''>('');
  const [text, setText, freshText] = useFreshState('');
  const [visitDays, setVisitDays, freshVisitDays] = useFreshState<WeekDay[]>([]);
  const [errors, setErrors] = useState<ClientErrors>({});
  const [dialog, setDialog] = useState<'skip' | 'help'>();
  const isClient = answer === ClientAnswer.IS_CLIENT;

  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.SURFACE[100]);
  useSendOnShow(EventType.REGISTER_CLIENT_NUMBER);
  // Sent for a number that counts as invalid, not for an empty one or one already in use.
  useSendOnShow(EventType.REGISTER_NOT_VALID_CLIENT_NUMBER, Boolean(errors.isInvalid));

  /** What is changed here makes the answer to a running look-up worthless. */
  const change =
    <V,>(set: (value: V) => void) =>
    (value: V) => {
      // Without this, a late reply about the former number could put an error on the new one or
      // even lead on with it.
      forgetLookUp();
      set(value);
    };
  // For the number and the visit days. Clearing the errors is what enables the continue button
  // again: it is disabled as long as a client has errors, and a new check starts from there or
  // from leaving the field.
  const changeAsClient = <V,>(set: (value: V) => void) =>
    change((value: V) => {
      set(value);
      setErrors({});
    });

  // The single way forward, shared by a "no", a skip and an accepted number. Called without a
  // number it clears the id, so one stored on an earlier pass through this screen does not
  // survive.
  const goOn = (clientNumber?: string) =>
    leave(() => {
      // A skip can come while a look-up is still running; its reply must not act on a screen that
      // has been left.
      forgetLookUp();
      setDialog(undefined);
      if (clientNumber) setId(clientNumber);
      else clearId();
      // The address from the route is handed on unchanged; this step does not use it itself.
      currentFlow.pushToSearchYourShopAddress({ address });
    });

  // Looks the number up in upper case, since autoCapitalize does not change pasted text. A reply
  // has three outcomes: a shop whose validation is pending leads on, a shop in another state marks
  // the number as already used, and a client without a shop marks it as invalid.
  const registerWithNetsuiteID = (clientNumber: string) =>
    lookUp(clientNumber.toUpperCase(), {
      onSuccess: inFront((client) => {
        const shop = UserInformation.getShop(client);
        if (shop && isValidationPending(shop.validationStatus)) goOn(clientNumber);
        else setErrors(shop ? { isAlreadyUsed: true } : { isInvalid: true });
      }),
      onError: inFront((error) => {
        // Else nothing is known against the number: the same button asks again.
        if (isRefusal(error)) setErrors({ isInvalid: true });
        else handleGlobalError({ error, screen });
      }),
    });

  // Called by the button and by leaving the field, which one tap can trigger together. Example:
  // tapping "no" while the field has focus may blur it with a function that still holds "yes"; the
  // fresh answer then differs from the captured one and nothing is sent.
  function continueStep() {
    // A press that comes together with another answer was meant for the former one.
    if (hasLeft() || isLookingUp || freshAnswer() !== answer) return;
    // Without a client number there is nothing to check, so the errors and the look-up are
    // bypassed.
    if (!isClient) return goOn();
    // The field strips leading blanks while typing but leaves trailing ones, so that '123 '
    // becomes '123' here. The getter also catches a last keystroke that has not been rendered yet.
    const clientNumber = freshText().trim();
    const found = clientErrors(clientNumber, freshVisitDays());
    // Set even when nothing was found, which wipes the errors of an earlier attempt. The look-up
    // starts just when both the number and the days pass.
    setErrors(found);
    if (!hasErrors(found)) registerWithNetsuiteID(clientNumber);
  }

  // Skip and help open through change, because tapping them can blur the field and start a
  // look-up; opening the dialog then drops it. The blur handler stays quiet while a dialog is
  // open. One error text is shown at a time: invalid comes before already used, and the text for
  // an empty number is the fallback.
  return (
    <FormScreen
      withTopOffset
      actions={
        <View style={styles.actions}>
          <Button.Primary
            title={t.common.continue}
            disabled={!answer || (isClient && hasErrors(errors))}
            isLoading={isLookingUp}
            onPress={continueStep}
          />
          {isClient && <Button.Tertiary title={t.common.skip} onPress={() => change(setDialog)('skip')} />}
        </View>
      }
    >
      <TypographyLegacy.H2 role="heading">{texts.title}</TypographyLegacy.H2>
      <TabSelector
        aria-label={texts.title}
        options={[
          { label: t.common.yes, value: ClientAnswer.IS_CLIENT },
          { label: t.common.no, value: ClientAnswer.IS_NOT_CLIENT },
        ]}
        selectedValue={answer}
        onValueChange={change(setAnswer)}
      />
      {isClient ? (
        <>
          <WorkableWeekDaysSelector
            selectedValues={visitDays}
            onValueChange={changeAsClient(setVisitDays)}
            showError={errors.isWithoutDay}
          />
          <TextField.ClientNetsuiteId
            label={texts.clientId}
            placeholder={t.yourShopAddress.placeholder('12345678901234567')}
            clean={(typed) => typed.trimStart()}
            maxLength={18}
            autoCapitalize="characters"
            autoCorrect={false}
            value={text}
            onChangeText={changeAsClient(setText)}
            // A dialog that opens takes the focus too.
            onBlur={() => !dialog && continueStep()}
            showError={errors.isEmpty || errors.isInvalid || errors.isAlreadyUsed}
            errorText={
              errors.isInvalid
                ? texts.errorclientIdInvalid
                : errors.isAlreadyUsed
                  ? texts.errorclientIdAlreadyUsed
                  : texts.errorClientIdEmpty
            }
          />
          <Button.Secondary
            icon="search"
            title={texts.doNotKnowMyClientId}
            typographyProps={{ size: FontSize.SM }}
            onPress={() => change(setDialog)('help')}
          />
        </>
      ) : (
        <Picture source={update3DPng} style={[styles.picture, { width: pictureSide, height: pictureSide }]} />
      )}
      <SkipClientNetsuiteIdVerificationModal
        visible={dialog === 'skip'}
        onChangeSkipModalVisibility={() => setDialog(undefined)}
        onOpenWhatsapp={openWhatsapp}
        onSkip={() => goOn()}
      />
      <HelpClientNetsuiteIdVerificationModal
        visible={dialog === 'help'}
        onChangeHelpModalVisibility={() => setDialog(undefined)}
        onOpenWhatsapp={openWhatsapp}
      />
    </FormScreen>
  );
}

/**
 * The side lengths of the picture are added where it is rendered, since they depend on the window.
 */
const styles = StyleSheet.create({ actions: { gap: 12 }, picture: { alignSelf: 'center' } });
