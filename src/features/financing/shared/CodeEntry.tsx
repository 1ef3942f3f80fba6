import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Loader } from '@/components/loading/Loader';
import { TextField } from '@/components/textFields/TextField';
import { gridUnits } from '@/components/tokens/gridUnits';
import { isRefusal } from '@/domain/isRefusal';
import { useHandleGlobalError } from '@/state/errorBus';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useTranslation } from '@/texts/TranslationProvider';
import { useValidateAccessCode } from './useValidateAccessCode';

interface CodeEntryProps {
  /** The route name under which a check without an outcome is reported. */
  screen: string;
  /** Asks the lender, and leads on. It fails when the code is refused. */
  check: (code: string) => Promise<void>;
  onRefused?: () => void;
  setCanBack: (canBack: boolean) => void;
  /** The channel named in the link for a new code. */
  channel: string;
  onResendCode: () => void;
  /** A code is being asked for. */
  isRequesting: boolean;
  disabled?: boolean;
}

/** The four boxes for a lender's code. A check without an outcome says nothing about the code, and can be repeated. */
export function CodeEntry({
  screen,
  check,
  onRefused,
  setCanBack,
  channel,
  onResendCode,
  isRequesting,
  disabled,
}: CodeEntryProps) {
  const { t } = useTranslation();
  const { handleGlobalError } = useHandleGlobalError();
  const [unchecked, setUnchecked] = useState<string>();

  const { submit, isSubmitting, isUnderWay } = useSubmit((code: string, showError: (text: string) => void) => {
    setUnchecked(undefined);
    return check(code).catch((error: Error) => {
      if (isRefusal(error)) {
        onRefused?.();
        showError(t.finances.validateCode.codeNotValid);
      } else {
        handleGlobalError({ error, screen });
        setUnchecked(code);
      }
    });
  });
  const { accessCode, accessCodeError, setAccessCode, setAccessCodeError, inputRef } = useValidateAccessCode(
    submit,
    setCanBack,
    isSubmitting,
    isUnderWay,
  );

  const isWaiting = isSubmitting || isRequesting;
  return (
    <>
      <TextField.AccessCode
        ref={inputRef}
        value={accessCode}
        onChangeText={setAccessCode}
        errorMsg={accessCodeError}
        setErrorMsg={setAccessCodeError}
        validationType={channel}
        onResendCode={onResendCode}
        disabled={disabled || isWaiting}
        style={styles.code}
      />
      <View style={styles.sign}>
        {isWaiting ? (
          <Loader activityIndicatorProps={{ size: 'small' }} />
        ) : (
          unchecked === accessCode && (
            <Button.Secondary title={t.common.retry} onPress={() => submit(accessCode, setAccessCodeError)} />
          )
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  code: { marginTop: gridUnits(2) },
  sign: { height: gridUnits(6), marginTop: gridUnits(1) },
});
