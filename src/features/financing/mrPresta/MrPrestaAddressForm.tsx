import { FormProvider } from 'react-hook-form';
import { InputForm } from '@/components/forms/InputForm';
import { DEFAULT_LOCATION } from '@/config/constants';
import type { MrPrestaAddress } from '@/domain/financing/mrPresta';
import { FinancesMrPrestaFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { useCheckedForm, useIsValid } from '../shared/formHooks';
import { getMrPrestaAddressSchema, type AddressValues } from './forms';
import { MrPrestaMap } from './MrPrestaMap';
import { MrPrestaStep } from './MrPrestaStep';
import { ZipCodeSection } from './ZipCodeSection';

export function MrPrestaAddressForm() {
  const { t } = useTranslation();
  const texts = t.finances.addressForm;
  const received = useParams(Route.ADDRESS_FORM);
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  const schema = getMrPrestaAddressSchema(t);
  const form = useCheckedForm<AddressValues, MrPrestaAddress>(schema, 'onChange', {
    interiorNumber: '',
    ...DEFAULT_LOCATION,
  });
  const isValid = useIsValid(form, schema);

  return (
    <FormProvider {...form}>
      <MrPrestaStep
        title={texts.title}
        isComplete={isValid}
        onContinue={form.handleSubmit((values) => currentFlow.pushToBureauForm({ ...values, ...received }))}
      >
        {(['street', 'number', 'interiorNumber'] as const).map((name) => (
          <InputForm key={name} name={name} control={form.control} label={texts[name]} />
        ))}
        <ZipCodeSection />
        <MrPrestaMap isAddressComplete={isValid} />
      </MrPrestaStep>
    </FormProvider>
  );
}
