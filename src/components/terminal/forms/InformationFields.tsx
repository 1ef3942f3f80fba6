import { useRef, type Dispatch, type SetStateAction } from 'react';
import type { TextInput } from 'react-native';
import { RootFlowName } from '@/navigation/routes';
import { useContactManager } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useTranslation } from '@/texts/TranslationProvider';
import { TextField } from '../../textFields/TextField';
import { Consent } from '../Consent';
import { BirthDateField } from './BirthDateField';
import { NAME_KEYS, typeInto, type InformationForm, type Mode, type TextKey } from './informationForm';

interface InformationFieldsProps {
  mode: Mode;
  form: InformationForm;
  setForm: Dispatch<SetStateAction<InformationForm>>;
}

const clabeInput = {
  maskType: 'custom',
  maskOptions: { mask: '999 999 99999999999 9' },
  placeholder: '123 456 10022446688 1',
  keyboardType: 'number-pad',
} as const;

/** The questions of the information form that its mode asks. */
export function InformationFields({ mode, form, setForm }: InformationFieldsProps) {
  const { t } = useTranslation();
  const { contactManager } = useContactManager();
  const { handleGlobalError } = useHandleGlobalError();
  const repetition = useRef<TextInput>(null);
  const { myPersonalInformation: personal, myTolvekTerminal: bank } = t;

  const firstHints = { ...personal.textValidation, ...bank.textValidation };
  const invalidHints = {
    name: t.common.invalidName,
    fatherLastName: t.common.invalidFatherLastName,
    motherLastName: t.common.invalidMotherLastName,
    email: t.common.invalidEmail,
    clabeAccount: bank.invalidClabeAccount,
    repeatClabeAccount: bank.invalidClabeAccount,
  };
  const field = (key: TextKey) => {
    const hint = form.hints[key];
    return {
      value: form.values[key],
      error: form.flags[key],
      helperText: hint === 'different' ? bank.clabeAccountNoMatch : (hint ? invalidHints : firstHints)[key],
      onChangeText: (text: string) => setForm((before) => typeInto(before, key, text)),
    };
  };
  const consent = (key: 'checkRecipientResources' | 'acceptsTerms') => ({
    checked: form[key],
    onToggle: () => setForm((before) => ({ ...before, [key]: !before[key] })),
  });
  const openTerms = () =>
    void contactManager
      .openTermsConditions()
      .catch((error: unknown) => handleGlobalError({ error, screen: RootFlowName.CHARGE }));

  return (
    <>
      {mode !== 'bankAccount' && (
        <>
          {NAME_KEYS.map((key) => (
            <TextField key={key} label={personal[key]} autoCapitalize="words" returnKeyType="next" {...field(key)} />
          ))}
          <BirthDateField
            value={form.values.birthDate}
            error={form.flags.birthDate}
            onChange={(birthDate) =>
              setForm((before) => ({
                ...before,
                values: { ...before.values, birthDate },
                flags: { ...before.flags, birthDate: false },
              }))
            }
          />
        </>
      )}
      {mode === 'personalData' ? (
        <TextField.Email
          label={personal.email}
          placeholder={personal.placeholders.email}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          {...field('email')}
        />
      ) : (
        <>
          <TextField
            label={bank.clabeAccount}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => repetition.current?.focus()}
            {...clabeInput}
            {...field('clabeAccount')}
          />
          <TextField
            ref={repetition}
            label={bank.repeatClabeAccount}
            {...clabeInput}
            {...field('repeatClabeAccount')}
          />
          <Consent text={bank.declarationOfRealDestination} {...consent('checkRecipientResources')} />
          <Consent
            text={bank.policy.accept}
            link={{ title: bank.policy.termsAndConditions, onPress: openTerms }}
            {...consent('acceptsTerms')}
          />
        </>
      )}
    </>
  );
}
