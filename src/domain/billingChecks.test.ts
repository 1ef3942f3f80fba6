import type { BillingProfileType, RequestInvoiceKey } from './billing';
import { getRequestInvoiceFieldError } from './billingChecks';

test.each<[RequestInvoiceKey, string, BillingProfileType, string | undefined]>([
  ['email', ' .Rosa..T@Tienda.MX ', 'PHYSICAL', undefined],
  ['email', 'rosa@tienda.com.mx', 'PHYSICAL', 'format'],
  ['email', 'rosa@tienda', 'PHYSICAL', 'format'],
  ['email', 'peña@tienda.mx', 'PHYSICAL', 'format'],
  ['rfc', 'aro150612ab1', 'MORAL', undefined],
  ['rfc', 'ARO150612AB', 'MORAL', 'format'],
  ['rfc', 'TEGR790314AB12', 'PHYSICAL', 'format'],
  ['rfc', 'ARO150612AB1 ', 'MORAL', 'format'],
  ['name', ' Íñigo José', 'PHYSICAL', undefined],
  ['paternalSurname', 'Argüelles', 'PHYSICAL', 'format'],
  ['maternalSurname', '  ', 'PHYSICAL', 'missing'],
  ['name', '', 'MORAL', undefined],
  ['socialReason', '', 'PHYSICAL', undefined],
  ['socialReason', '', 'MORAL', 'missing'],
  ['zipCode', 'abc', 'MORAL', undefined],
])('%s "%s" of a %s person: %s', (key, value, type, error) => {
  expect(getRequestInvoiceFieldError(value, key, type)).toBe(error);
});
