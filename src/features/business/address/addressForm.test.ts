/*
 * Runs changes of one valid address through the schema and compares the full list of messages with
 * the one expected, or with none.
 */
import type { ValidationError } from 'yup';
import { esMxLocale as t } from '@/texts/esMxLocale';
import { addressOfMarker, getAddressSchema } from './addressForm';

/**
 * Passes as it stands, so that a message can come only from the change in a row.
 */
const address = {
  street: 'Peña #4',
  number: '12',
  zipCode: '64000',
  colonyOrNeighborhood: 'Centro',
  city: 'Güémez',
  state: 'Nuevo León',
};
const TEXT = 'Ingresa texto válido (sin carácteres especiales)';

it.each<[object, string?]>([
  [{ number: '12A', interiorNumber: '3-B', searchAddress: 'Portón azul,\njunto al ÁRBOL' }],
  [{ street: ' Hidalgo ', number: ' 12 ', interiorNumber: ' B' }],
  [{ number: ' ' }, 'Campo requerido'],
  [{ zipCode: '' }, 'Campo requerido'],
  [{ zipCode: '64 00' }, 'Solo se aceptan números'],
  [{ number: 'S/N' }, 'Solo se aceptan números'],
  [{ interiorNumber: 'INT 4' }, 'Solo se aceptan texto y números'],
  [{ street: 'Hidalgo!' }, TEXT],
  [{ street: '"Hidalgo"' }, TEXT],
  [{ searchAddress: 'Crème' }, TEXT],
])('%j: %s', async (change, message = undefined) => {
  // `addressOfMarker` fills what is left out, such as `interiorNumber`, with an empty text.
  // Without `abortEarly: false` yup would stop at the first error and a second one would go
  // unseen.
  const errors = await getAddressSchema(t)
    .validate({ ...addressOfMarker({ address }), ...change }, { abortEarly: false })
    .then(
      () => [],
      (error: ValidationError) => error.errors,
    );
  expect(errors).toEqual(message ? [message] : []);
});
