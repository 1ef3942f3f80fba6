/*
 * Shows a code field under the user's phone number and answers a complete code with a panel of
 * good news. The panel's main button closes it and goes on to the permissions, while its second
 * button only closes it and leaves the user here. One flag steers all of this; the typed code
 * itself is neither kept nor passed on.
 */
import { useState } from 'react';
import { TextField } from '@/components/textFields/TextField';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { ACCESS_CODE_LENGTH } from '@/domain/session/accessCode';
import { RootFlowName } from '@/navigation/routes';
import { useKeyboard, useNavigation } from '@/ports/accessors';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { FormStep } from '../shared/FormStep';
import { ProcessingCredit } from '../shared/ProcessingCredit';
import { Spaced } from '../shared/Spaced';

/** No code is sent, so any four digits bring the good news. */
export function MrPrestaValidateCode() {
  const { bureauForm, validateCode, processing } = useTranslation().t.finances;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  const { userInformation } = useGetUserInformation();
  const { keyboard } = useKeyboard();
  // Drives both the visibility and the state of the panel, so CREATING_ORDER is only set while the
  // panel is hidden.
  const [hasGoodNews, setGoodNews] = useState(false);

  function takeCode(code: string) {
    // Runs at each change of the text, so input of another length is simply ignored until the last
    // digit arrives.
    if (code.length !== ACCESS_CODE_LENGTH) return;
    // The keyboard goes first, so that it does not stay up while the panel is open.
    keyboard.dismiss();
    setGoodNews(true);
  }

  return (
    <FormStep stepper={{ index: 1, label: bureauForm.stepper }} title={bureauForm.title}>
      <Spaced>
        <TypographyLegacy.Caption color={FontColor.GREY} alignment={FontAlignment.CENTER}>
          {bureauForm.textTwo}
          {userInformation?.phoneNumber}
        </TypographyLegacy.Caption>
      </Spaced>
      <Spaced>
        <TypographyLegacy.H4 role="heading" alignment={FontAlignment.CENTER}>
          {validateCode.subTitle}
        </TypographyLegacy.H4>
      </Spaced>
      <TextField.AccessCode onChangeText={takeCode} linkText={validateCode.linkText} onResendCode={() => undefined} />
      <ProcessingCredit
        visible={hasGoodNews}
        state={hasGoodNews ? 'GOOD_NEWS' : 'CREATING_ORDER'}
        onPress={() => {
          // Closed before leaving, so that a user who comes back to this page does not find the
          // panel still open.
          setGoodNews(false);
          currentFlow.pushToPermissions();
        }}
        buttonSubText={processing.continueLater}
        onSubPress={() => setGoodNews(false)}
      />
    </FormStep>
  );
}
