import type { Control, FieldPath, FieldValues } from 'react-hook-form';

/** Which field of which form an input shows and changes. */
export interface FormBinding<Values extends FieldValues> {
  name: FieldPath<Values>;
  control: Control<Values, any, any>;
}
