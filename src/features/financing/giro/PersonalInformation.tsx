import { InputForm } from '@/components/forms/InputForm';
import { InputFormSelect } from '@/components/forms/InputFormSelect';
import { FinancesGiroFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { Spaced } from '../shared/Spaced';
import {
  genderOptions,
  getPersonalInformationSchema,
  maritalStatusOptions,
  personalValuesOf,
  prospectOfPersonal,
  type PersonalValues,
} from './forms';
import { GiroStep } from './GiroStep';
import { useSavedForm } from './useSavedForm';
import { WithApplication, type Application } from './WithApplication';

export const PersonalInformation = () => <WithApplication Form={PersonalForm} />;

const NAMES = ['firstName', 'secondName', 'fatherLastName', 'motherLastName'] as const;

function PersonalForm(application: Application) {
  const { t } = useTranslation();
  const texts = t.finances.applicantForm;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_GIRO);
  const { form, isSaving, save, saveField } = useSavedForm<PersonalValues>(application, {
    screen: Route.PERSONAL_INFORMATION,
    schema: getPersonalInformationSchema(t),
    valuesOf: personalValuesOf,
    prospectOf: prospectOfPersonal,
    choices: ['gender', 'maritalStatus'],
  });

  function goOn() {
    const { firstName, secondName, fatherLastName, motherLastName } = form.getValues();
    currentFlow.pushToRfcInformation({ fatherLastName, motherLastName, name: `${firstName} ${secondName}` });
  }

  const select = {
    control: form.control,
    placeholder: texts.placeholders.select,
    subTitle: texts.placeholders.subtitleSelect,
  };
  return (
    <GiroStep
      title={texts.title}
      form={form}
      isSaving={isSaving}
      save={save}
      onSaved={goOn}
      lastFields={['gender', 'maritalStatus']}
    >
      {NAMES.map((name) => (
        <InputForm
          key={name}
          name={name}
          control={form.control}
          label={texts[name]}
          firstCapitalLetter
          customOnBlur={() => saveField(name)}
        />
      ))}
      <Spaced>
        <InputFormSelect {...select} name="gender" label={texts.gender.title} data={genderOptions} />
      </Spaced>
      <InputFormSelect {...select} name="maritalStatus" label={texts.maritalStatus} data={maritalStatusOptions} />
    </GiroStep>
  );
}
