import { InputForm } from '@/components/forms/InputForm';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { useCheckedForm, useOnFieldChange } from '../shared/formHooks';
import { getConfirmMailSchema, withContact, type MailValues } from './forms';
import { GiroStep } from './GiroStep';
import { useUpdateGiroPersonalInformation } from './operations';
import { GiroError, Reading, WithApplication, type Application } from './WithApplication';

export function ConfirmMail() {
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_GIRO);
  // The code on the page below has been used up.
  useHoldOnBack(true, currentFlow.pushToFinancesValidatePhone);
  return <WithApplication Form={MailForm} />;
}

function MailForm({ onboarding: { prospect }, isReading }: Application) {
  const { t } = useTranslation();
  const texts = t.finances.Giro.confirmMail;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_GIRO);
  const { updateGiroPersonalInformation, isLoading, isError, reset } = useUpdateGiroPersonalInformation();

  const stored = prospect.contact?.email ?? '';
  const form = useCheckedForm<MailValues>(getConfirmMailSchema(t), 'all', { email: stored, confirmEmail: stored });
  useOnFieldChange(form, () => void form.trigger());

  const save = () =>
    updateGiroPersonalInformation(withContact(prospect, { email: form.getValues('email').trim() })).then(
      (answer) => ({ ...answer }),
      // The lender's words may quote the address.
      (error: Error) => void console.error('The e-mail address could not be saved:', error.name),
    );

  if (isError) return <GiroError onRetry={reset} />;
  if (isReading) return <Reading />;

  const mail = {
    control: form.control,
    keyboardType: 'email-address' as const,
    textInputProps: { autoCorrect: false },
    customOnBlur: () => void form.trigger().then((isValid) => isValid && void save()),
  };
  return (
    <GiroStep
      title={texts.title}
      form={form}
      isSaving={isLoading}
      save={save}
      lastFields={['confirmEmail']}
      onSaved={(message) => message && currentFlow.pushToPersonalInformation()}
    >
      <InputForm {...mail} name="email" label={texts.form.title.email} />
      <InputForm {...mail} name="confirmEmail" label={texts.form.title.confirmMail} />
    </GiroStep>
  );
}
