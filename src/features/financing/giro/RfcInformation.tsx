import { useRef } from 'react';
import { InputDateForm } from '@/components/forms/InputDateForm';
import { InputFormSelect } from '@/components/forms/InputFormSelect';
import { dateToReadFormat } from '@/domain/dates';
import { FinancesGiroFlowScreen as Route } from '@/navigation/routes';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { useOnFieldChange } from '../shared/formHooks';
import { RfcFields } from '../shared/RfcFields';
import { Spaced } from '../shared/Spaced';
import {
  getRfcInformationSchema,
  nationalityOptions,
  prospectOfRfc,
  rfcPrefixOf,
  rfcValuesOf,
  type RfcValues,
} from './forms';
import { GiroStep } from './GiroStep';
import { useSavedForm } from './useSavedForm';
import { WithApplication, type Application } from './WithApplication';

/** The last page of the application: its button saves, and nothing follows. */
export const RfcInformation = () => <WithApplication Form={RfcForm} />;

function RfcForm(application: Application) {
  const { t } = useTranslation();
  const texts = t.finances.applicantForm;
  const names = useParams(Route.RFC_INFORMATION);
  const { form, isSaving, save, saveField, change } = useSavedForm<RfcValues>(application, {
    screen: Route.RFC_INFORMATION,
    schema: getRfcInformationSchema(t),
    valuesOf: (prospect, held) => rfcValuesOf(prospect, names, held),
    prospectOf: prospectOfRfc,
    choices: ['nationality', 'birthDate'],
  });

  // Confirming the same day again leaves a corrected prefix alone.
  const lastDay = useRef(dateToReadFormat(form.getValues('birthDate')));
  useOnFieldChange(form, (name, isByPerson) => {
    if (name === 'birthDate') {
      const birthDate = form.getValues('birthDate');
      const day = dateToReadFormat(birthDate);
      if (isByPerson && day !== lastDay.current) change('rfc', rfcPrefixOf(names, birthDate, form.getValues('rfc')));
      lastDay.current = day;
    }
    void form.trigger();
  });

  return (
    <GiroStep title={texts.title} form={form} isSaving={isSaving} save={save} lastFields={['rfc', 'rfcPassword']}>
      <Spaced>
        <InputFormSelect
          name="nationality"
          control={form.control}
          label={texts.nationality}
          placeholder={texts.placeholders.select}
          data={nationalityOptions}
        />
      </Spaced>
      <Spaced>
        <InputDateForm name="birthDate" control={form.control} label={texts.birthDate} />
      </Spaced>
      <RfcFields control={form.control} onLeave={saveField} />
    </GiroStep>
  );
}
