import type { FiscalType } from '@/domain/sales/cardMerchant';
import type { UserInformation } from '@/domain/session/UserInformation';
import { isValidZipCode } from '@/domain/shopAddress';
import { digitsOf, withoutGaps } from '@/domain/text';
import { MarketplaceFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useRegisterFiscalData } from '@/state/terminal/operations';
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

interface FiscalForm {
  regime?: FiscalType;
  rfc: { value: string; error: boolean };
  postalCode: { value: string; error: boolean };
}
const isComplete = ({ regime, rfc, postalCode }: FiscalForm) =>
  Boolean(regime) && [rfc, postalCode].every((field) => field.value && !field.error);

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
  // What was stored is not flagged until it is edited.
  const [form, setForm, newestForm] = useFreshState<FiscalForm>({
    rfc: { value: user.rfc ?? '', error: false },
    postalCode: { value: user.postalCode ?? '', error: false },
  });
  const { regime, rfc, postalCode } = form;
  const change = (part: Partial<FiscalForm>) => setForm((before) => ({ ...before, ...part }));

  const { submit, isSubmitting } = useSubmit((newest: FiscalForm) =>
    registerFiscalData({
      rfc: newest.rfc.value.toUpperCase(),
      postalCode: newest.postalCode.value,
      taxRegimeId: newest.regime?.id ?? '',
    }).then(
      () => leave(onSaved),
      (error: unknown) => handleGlobalError({ error, screen: MarketplaceFlowScreen.REGISTER_FISCAL_DATA }),
    ),
  );
  const save = () => {
    if (isComplete(newestForm())) submit(newestForm());
  };

  return (
    <FormScreen
      hasOwnHeader
      actions={
        <Button.Primary title={t.common.save} disabled={!isComplete(form)} isLoading={isSubmitting} onPress={save} />
      }
    >
      <RegimeSelector chosen={regime} onChoose={(chosen) => change({ regime: chosen })} />
      <TextField
        {...rfc}
        label={texts.rfc}
        placeholder={texts.rfcPlaceholder}
        autoCapitalize="characters"
        autoCorrect={false}
        clean={withoutGaps}
        maxLength={RFC_LENGTH.longest}
        helperText={rfc.error ? texts.enterCorrectlyRfc : texts.enterTwelveDigits}
        onChangeText={(value) => change({ rfc: { value, error: value !== '' && !hasRfcLength(value) } })}
      />
      <TextField
        {...postalCode}
        label={texts.fiscalPostalCode}
        placeholder={texts.postalCodePlaceholder}
        keyboardType="number-pad"
        clean={digitsOf}
        helperText={postalCode.error ? texts.enterCorrectlyPostalCode : undefined}
        onChangeText={(value) => change({ postalCode: { value, error: value !== '' && !isValidZipCode(value) } })}
      />
    </FormScreen>
  );
}
