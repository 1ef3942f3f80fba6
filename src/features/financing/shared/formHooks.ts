import { useEffect, useEffectEvent } from 'react';
import {
  useForm,
  useFormState,
  useWatch,
  type DefaultValues,
  type FieldValues,
  type Path,
  type Resolver,
  type UseFormReturn,
} from 'react-hook-form';
import type { AnySchema } from 'yup';
import { useYupValidationResolver } from '@/components/forms/useYupValidationResolver';

/** A form that holds `Values`, and hands on `Checked` once its schema has passed and converted them. */
export function useCheckedForm<Values extends FieldValues, Checked = Values>(
  schema: AnySchema,
  mode: 'onChange' | 'all',
  defaultValues?: DefaultValues<Values>,
) {
  const resolver = useYupValidationResolver<Values>(schema) as unknown as Resolver<Values, unknown, Checked>;
  return useForm<Values, unknown, Checked>({ resolver, mode, defaultValues });
}

export type AnyForm<Values extends FieldValues> = UseFormReturn<Values, unknown, any>;

/** Whether every rule holds, also for fields that were set by the screen or never touched. */
export const useIsValid = <Values extends FieldValues>({ control }: AnyForm<Values>, schema: AnySchema) =>
  useWatch({ control, compute: (values: Values) => schema.isValidSync(values) });

/** Hears of each field that is set, by the person or by the screen. */
export function useOnFieldChange<Values extends FieldValues>(
  form: AnyForm<Values>,
  onChange: (name: Path<Values>, isByPerson: boolean) => void,
) {
  const tell = useEffectEvent(onChange);
  const { watch } = form;
  useEffect(() => watch((_, { name, type }) => name && tell(name, type === 'change')).unsubscribe, [watch]);
}

/** A rule between two fields stands under the second, and may be broken or mended in the first. */
export function useCheckAgainst<Values extends FieldValues>(
  form: AnyForm<Values>,
  first: Path<Values>,
  second: Path<Values>,
) {
  useOnFieldChange(form, (name) => {
    if (name === first && form.getValues(second)) void form.trigger(second);
  });
}

/** Whether a field shows a message, and whether only the form's last fields do. */
export function useFaults<Values extends FieldValues>({ control }: AnyForm<Values>, lastFields: Path<Values>[] = []) {
  const faulty = Object.keys(useFormState({ control }).errors) as Path<Values>[];
  const hasFault = faulty.length > 0;
  return { hasFault, hasFaultAtEnd: hasFault && faulty.every((name) => lastFields.includes(name)) };
}
