import { addressLine, checked, edited, emptyForm, filled, firstFault, notServed } from './shopAddressForm';
import { getYourShopFieldError } from './yourShopFields';

const place = {
  street: 'Calle Jazmín',
  number: '128',
  interiorNumber: 'A',
  zipCode: '64720',
  colonyOrNeighborhood: 'Las Brisas',
  city: 'Monterrey',
  state: 'Nuevo León',
};

it('takes a found place into the fields that nobody has typed in', () => {
  const form = filled(edited(checked(emptyForm), 'street', 'Calle Alondra'), place);
  expect(form.values).toMatchObject({ street: 'Calle Alondra', interiorNumber: '', delegation: 'Monterrey' });
  expect(firstFault(form)).toBeUndefined();
  expect(addressLine(form)).toBe('Calle Alondra, 128, Las Brisas, 64720, Monterrey, Nuevo León');
});

it('marks a postal code as not served only while it stands there', () => {
  const form = filled(emptyForm, place);
  expect(notServed(form, '64720').errors.zipCode).toBe('format');
  expect(firstFault(notServed(edited(form, 'zipCode', '64700'), '64720'))).toBeUndefined();
});

it.each([
  ['name', '', 'missing'],
  ['name', '  ', 'missing'],
  ['name', 'Tienda 3', 'format'],
  ['name', ' La Ñata ', null],
  ['category', '', 'missing'],
  ['category', 'STAND', null],
] as const)('%s "%s": %s', (key, value, error) => expect(getYourShopFieldError(value, key)).toBe(error));
