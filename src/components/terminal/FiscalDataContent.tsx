import { useState } from 'react';
import type { FiscalType } from '@/domain/sales/cardMerchant';
import type { UserInformation } from '@/domain/session/UserInformation';
import { isValidZipCode } from '@/domain/shopAddress';
import { digitsOf, withoutGaps } from '@/domain/text';
import { MarketplaceFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useRegisterFiscalData } from '@/state/terminal/operations';
import { useLeaving } from '@/state/useLeaving';
import { useSubmit } from '@/state/useSubmit';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { HeaderType, MarketplaceHeader } from '../marketplace/MarketplaceHeader';
import { FormScreen } from '../screens/FormScreen';
import { TextField } from '../textFields/TextField';
import { RegimeSelector } from './forms/RegimeSelector';
import { WithUser } from './forms/WithUser';

/** A company's has 12 characters, a person's 13. */
const RFC_LENGTH = { shortest: 12, longest: 13 };
const hasRfcLength = ({ length }: string) => length >= RFC_LENGTH.shortest && length <= RFC_LENGTH.longest;

interface FiscalDataContentProps {
  onSuccessRegister: () => void;
  showMarketplaceHeader?: boolean;
}

/** The shop's tax regime, RFC and fiscal postal code. */
export function FiscalDataContent({ onSuccessRegister, showMarketplaceHeader }: FiscalDataContentProps) {
  const { t } = useTranslation();
  const { goToPreviousScreen } = useNavigation(RootFlowName.MY_ACCOUNT).currentFlow;
  return (
    <>
      {showMarketplaceHeader && (
        <MarketplaceHeader
          type={HeaderType.REGISTER_BUSINESS_FLOW}
          title={t.screenNames.myAccount}
          onPressAction={goToPreviousScreen}
          basketEnabled={false}
          terminalEnabled={false}
          searchEnabled={false}
        />
      )}
      <WithUser>{(user) => <Form user={user} onSaved={onSuccessRegister} />}</WithUser>
    </>
  );
}

function Form({ user, onSaved }: { user: UserInformation; onSaved: () => void }) {
  const { t } = useTranslation();
  const texts = t.myTolvekTerminal;
  const { registerFiscalData } = useRegisterFiscalData();
  const { handleGlobalError } = useHandleGlobalError();
  const { leave } = useLeaving();
  const [regime, setRegime] = useState<FiscalType>();
  // What was stored is not flagged until it is edited.
  const [rfc, setRfc] = useState({ value: user.rfc ?? '', error: false });
  const [postalCode, setPostalCode] = useState({ value: user.postalCode ?? '', error: false });

  const { submit, isSubmitting } = useSubmit(() =>
    registerFiscalData({
      rfc: rfc.value.toUpperCase(),
      postalCode: postalCode.value,
      taxRegimeId: regime?.id ?? '',
    }).then(
      () => leave(onSaved),
      (error: unknown) => handleGlobalError({ error, screen: MarketplaceFlowScreen.REGISTER_FISCAL_DATA }),
    ),
  );
  const isComplete = Boolean(regime) && [rfc, postalCode].every((field) => field.value && !field.error);

  return (
    <FormScreen
      hasOwnHeader
      actions={
        <Button.Primary title={t.common.save} disabled={!isComplete} isLoading={isSubmitting} onPress={submit} />
      }
    >
      <RegimeSelector chosen={regime} onChoose={setRegime} />
      <TextField
        {...rfc}
        label={texts.rfc}
        placeholder={texts.rfcPlaceholder}
        autoCapitalize="characters"
        autoCorrect={false}
        clean={withoutGaps}
        maxLength={RFC_LENGTH.longest}
        helperText={rfc.error ? texts.enterCorrectlyRfc : texts.enterTwelveDigits}
        onChangeText={(value) => setRfc({ value, error: value !== '' && !hasRfcLength(value) })}
      />
      <TextField
        {...postalCode}
        label={texts.fiscalPostalCode}
        placeholder={texts.postalCodePlaceholder}
        keyboardType="number-pad"
        clean={digitsOf}
        helperText={postalCode.error ? texts.enterCorrectlyPostalCode : undefined}
        onChangeText={(value) => setPostalCode({ value, error: value !== '' && !isValidZipCode(value) })}
      />
    </FormScreen>
  );
}
