import { getAddressFieldError, isRequired, isValidZipCode, type AddressKey } from './shopAddress';

it.each([
  ['06700', true],
  ['64570', true],
  ['6457', false],
  ['645700', false],
  ['6457a', false],
  [' 6457', false],
  ['', false],
])('the typed postal code "%s": %s', (text, isValid) => expect(isValidZipCode(text)).toBe(isValid));

it.each<[AddressKey, string, string | null]>([
  ['street', 'Calle Ñandú', null],
  ['street', 'Av. Juárez', 'format'],
  ['street', '5 de Mayo', 'format'],
  ['street', '  ', 'missing'],
  ['number', '35 A', null],
  ['number', '35-A', 'format'],
  ['interiorNumber', ' ', null],
  ['interiorNumber', 'Int 10A', null],
  ['interiorNumber', '10-A', 'format'],
  ['zipCode', '06700', null],
  ['zipCode', '', 'missing'],
  ['zipCode', '6457', 'format'],
  ['zipCode', '6457a', 'format'],
  ['colonyOrNeighborhood', '10 de Marzo', null],
  ['delegation', 'San Nicolás de los Garza', null],
  ['state', 'Nuevo León 2', 'format'],
])('%s "%s": %s', (key, value, error) => expect(getAddressFieldError(value, key, isRequired(key))).toBe(error));
