import { useCallback } from 'react';
import type { FieldValues, Resolver } from 'react-hook-form';
import { ValidationError, type AnySchema } from 'yup';

/** Checks a form by a schema: every rule runs, and each field shows the last one that it breaks. */
export function useYupValidationResolver<Values extends FieldValues>(schema: AnySchema): Resolver<Values> {
  return useCallback(
    async (values) => {
      try {
        return { values: await schema.validate(values, { abortEarly: false }), errors: {} };
      } catch (error) {
        if (!ValidationError.isError(error)) throw error;
        const errors = error.inner.map(({ path = '', type = 'validation', message }) => [path, { type, message }]);
        return { values: {}, errors: Object.fromEntries(errors) };
      }
    },
    [schema],
  );
}
