import { InputForm } from '@/components/forms/InputForm';
import { InputFormSelect, type SelectItem } from '@/components/forms/InputFormSelect';
import type { MrPrestaApplicant } from '@/domain/financing/mrPresta';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { useCheckAgainst, useCheckedForm, useFaults, useIsValid } from '../shared/formHooks';
import { Spaced } from '../shared/Spaced';
import { getMrPrestaApplicantSchema } from './forms';
import { MrPrestaStep } from './MrPrestaStep';

type Values = Omit<MrPrestaApplicant, 'gender'> & { gender: SelectItem };

export function MrPrestaApplicantForm() {
  const { t } = useTranslation();
  const { placeholders, gender, ...texts } = t.finances.applicantForm;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  const schema = getMrPrestaApplicantSchema(t);
  const form = useCheckedForm<Values, MrPrestaApplicant>(schema, 'onChange');
  const isValid = useIsValid(form, schema);
  const { hasFaultAtEnd } = useFaults(form, ['secondEmail']);
  useCheckAgainst(form, 'firstEmail', 'secondEmail');

  const { control } = form;
  const given = { control, placeholder: placeholders.name, firstCapitalLetter: true };
  const mail = { control, placeholder: placeholders.email, keyboardType: 'email-address' as const };
  return (
    <MrPrestaStep
      title={texts.title}
      isComplete={isValid}
      hasFaultAtEnd={hasFaultAtEnd}
      onContinue={form.handleSubmit((values) => currentFlow.pushToSecondApplicantForm(values))}
    >
      <InputForm {...given} name="name" label={texts.names} />
      <InputForm {...given} name="middleName" label={texts.secondName} />
      <InputForm
        control={control}
        name="fathersLastName"
        label={texts.fatherLastName}
        placeholder={placeholders.fathersLastName}
      />
      <InputForm
        control={control}
        name="mothersLastName"
        label={texts.motherLastName}
        placeholder={placeholders.mothersLastName}
      />
      <Spaced>
        <InputFormSelect
          control={control}
          name="gender"
          label={gender.title}
          subTitle={placeholders.subtitleSelect}
          placeholder={placeholders.select}
          data={[
            { key: gender.male, value: 'male' },
            { key: gender.female, value: 'female' },
          ]}
        />
      </Spaced>
      <InputForm {...mail} name="firstEmail" label={texts.email} />
      <InputForm {...mail} name="secondEmail" label={texts.repeatEmail} />
    </MrPrestaStep>
  );
}
