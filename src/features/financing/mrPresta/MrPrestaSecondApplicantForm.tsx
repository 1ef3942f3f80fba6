/*
 * Asks for the birth data of a second applicant whose names arrived as route parameters. A new
 * birth date makes the form compute the rfc from those names and that date. When the checked form
 * is sent, its values are joined with the route parameters and passed on to the address page.
 */
import { InputDateForm } from '@/components/forms/InputDateForm';
import { InputForm } from '@/components/forms/InputForm';
import { InputFormSelect, type SelectItem } from '@/components/forms/InputFormSelect';
import { dateToReadFormat, formatFormDate } from '@/domain/dates';
import type { MrPrestaIdentity } from '@/domain/financing/mrPresta';
import { FinancesMrPrestaFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { calculateRFC } from '../shared/calculateRFC';
import { useCheckedForm, useFaults, useIsValid, useOnFieldChange } from '../shared/formHooks';
import { RfcFields } from '../shared/RfcFields';
import { Spaced } from '../shared/Spaced';
import { getSecondApplicantSchema } from './forms';
import { MrPrestaStep } from './MrPrestaStep';

/**
 * What the schema hands to the submit handler. The birth date is still a Date here and becomes
 * text only in goOn.
 */
type Checked = Omit<MrPrestaIdentity, 'birthDate'> & { birthDate: Date };
/**
 * What the fields hold while the user edits: the nationality is the whole option of the select,
 * not yet its plain value.
 */
type Values = Omit<Checked, 'nationality'> & { nationality: SelectItem };

export function MrPrestaSecondApplicantForm() {
  const { t } = useTranslation();
  const texts = t.finances.applicantForm;
  const applicant = useParams(Route.SECOND_APPLICANT_FORM);
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  const schema = getSecondApplicantSchema(t);
  const form = useCheckedForm<Values, Checked>(schema, 'onChange', { rfc: '' });
  const isValid = useIsValid(form, schema);
  const { hasFaultAtEnd } = useFaults(form, ['rfc', 'rfcPassword']);

  useOnFieldChange(form, (changed) => {
    // Other fields leave the rfc alone, so a correction typed by hand stays until the birth date
    // changes again, which overwrites it.
    if (changed !== 'birthDate') return;
    const { fathersLastName, mothersLastName, name } = applicant;
    const day = dateToReadFormat(form.getValues('birthDate'));
    // Setting a value does not validate by itself in react-hook-form. Without shouldValidate, an
    // earlier message on the rfc could stay beside the new value.
    form.setValue('rfc', calculateRFC(fathersLastName, mothersLastName, name, day), { shouldValidate: true });
  });

  // The route parameters are spread last, so they win over a form value of the same name.
  const goOn = (values: Checked) =>
    currentFlow.pushToAddressForm({ ...values, birthDate: formatFormDate(values.birthDate), ...applicant });

  const { control } = form;
  return (
    <MrPrestaStep
      title={texts.title}
      isComplete={isValid}
      hasFaultAtEnd={hasFaultAtEnd}
      onContinue={form.handleSubmit(goOn)}
    >
      <InputForm control={control} name="birthPlace" label={texts.birthPlace} placeholder={texts.placeholders.city} />
      <Spaced>
        <InputFormSelect
          control={control}
          name="nationality"
          label={texts.nationality}
          placeholder={texts.placeholders.select}
          data={[{ key: t.finances.countries.mexico, value: 'mexico' }]}
        />
      </Spaced>
      <Spaced>
        <InputDateForm control={control} name="birthDate" label={texts.birthDate} />
      </Spaced>
      <RfcFields control={control} />
    </MrPrestaStep>
  );
}
