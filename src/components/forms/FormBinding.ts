import { useController, type Control, type FieldPath, type FieldPathValue, type FieldValues } from 'react-hook-form';

/** Which field of which form an input shows and changes. */
export interface FormBinding<Values extends FieldValues> {
  name: FieldPath<Values>;
  control: Control<Values, any, any>;
}

/** The value and the error of one field. An input that reads them is drawn again only when they change. */
export function useFormField<Value, Values extends FieldValues>(
  { name, control }: FormBinding<Values>,
  defaultValue?: Value,
) {
  const { field, fieldState } = useController({
    name,
    control,
    defaultValue: defaultValue as FieldPathValue<Values, FieldPath<Values>>,
  });
  return { ...field, value: field.value as Value | undefined, error: fieldState.error };
}
