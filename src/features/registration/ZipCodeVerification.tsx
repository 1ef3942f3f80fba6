import { useState } from 'react';
import { ActionPair } from '@/components/buttons/ActionPair';
import { FormScreen } from '@/components/screens/FormScreen';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { TextField } from '@/components/textFields/TextField';
import { COLORS } from '@/components/tokens/colors';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { isValidZipCode, ZIP_CODE_LENGTH } from '@/domain/shopAddress';
import { digitsOf } from '@/domain/text';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName } from '@/navigation/routes';
import { useClock, useNavigation } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSendOnShow } from '@/state/hooks/useSendOnShow';
import { useTranslation } from '@/texts/TranslationProvider';

/** Asks for the shop's postal code. Leaving the field leads on like the button. */
export function ZipCodeVerification() {
  const { t } = useTranslation();
  const texts = t.checkCoverage;
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { clock } = useClock();
  const { hasLeft, leave } = useLeaving();
  const [zipCode, setZipCode, freshZipCode] = useFreshState('');
  const [error, setError] = useState<'empty' | 'invalid'>();

  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.SURFACE[100]);
  useSendOnShow(EventType.REGISTER_COVERAGE_VALIDATION);

  function goOn() {
    if (hasLeft()) return;
    const typed = freshZipCode();
    if (!typed) setError('empty');
    else if (isValidZipCode(typed)) leave(() => currentFlow.pushToYourZipCodeCheckCoverage({ zipCode: typed }));
    else setError('invalid');
  }

  return (
    <FormScreen
      withTopOffset
      actions={
        <ActionPair
          title={t.common.continue}
          disabled={error === 'invalid'}
          onPress={goOn}
          onCancel={() => leave(currentFlow.resetToSeeYouSoon)}
        />
      }
    >
      <TypographyLegacy.H2 role="heading">{texts.title}</TypographyLegacy.H2>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{texts.description}</TypographyLegacy.Paragraph>
      <TextField.Address
        type="Required"
        label={texts.zipCode}
        placeholder={t.yourShopAddress.placeholder('64720')}
        keyboardType="number-pad"
        clean={digitsOf}
        maxLength={ZIP_CODE_LENGTH}
        value={zipCode}
        onChangeText={(text) => {
          setZipCode(text);
          setError(undefined);
        }}
        // After the touch that took the focus: "Cancelar" must still cancel.
        onBlur={() => void clock.setImmediate().then(goOn)}
        showError={Boolean(error)}
        errorText={error === 'invalid' ? texts.errorZipCodeInvalid : texts.errorZipCodeEmpty}
      />
    </FormScreen>
  );
}
