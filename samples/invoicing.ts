import { BillingReasonType, type BillingProfile, type BillingReason, type FiscalRegime } from '../src/domain/billing';
import { sampleId } from './ids';

const regimes: [code: string, description: string, type: string][] = [
  ['601', 'General de Ley Personas Morales', 'MX_MORAL_PERSON_GENERAL_LAW'],
  ['603', 'Personas Morales con Fines no Lucrativos', 'MX_MORAL_PERSON_NON_PROFIT'],
  ['605', 'Sueldos y Salarios e Ingresos Asimilados a Salarios', 'MX_WAGES_AND_SALARIES'],
  ['606', 'Arrendamiento', 'MX_LEASING'],
  ['612', 'Personas Físicas con Actividades Empresariales y Profesionales', 'MX_PHYSICAL_PERSON_BUSINESS'],
  ['616', 'Sin obligaciones fiscales', 'MX_NO_TAX_OBLIGATIONS'],
  ['621', 'Incorporación Fiscal', 'MX_TAX_INCORPORATION'],
  ['626', 'Régimen Simplificado de Confianza', 'MX_SIMPLIFIED_TRUST'],
];

export const sampleFiscalRegimes = (): FiscalRegime[] =>
  regimes.map(([code, description, type]) => ({ code, description, type }));

const numbered = (letter: string, last: number) =>
  Array.from({ length: last }, (_, index) => letter + String(index + 1).padStart(2, '0'));

/** The tax authority's codes, in the order of the reasons. */
const reasonCodes = [...numbered('G', 3), ...numbered('I', 8), ...numbered('D', 10), 'P01'];

export const sampleBillingReasons = (): BillingReason[] =>
  Object.values(BillingReasonType).map((type, index) => ({
    code: reasonCodes[index]!,
    description: type,
    // Only people deduct what they spend on themselves.
    allowedFor: reasonCodes[index]!.startsWith('D') ? ['PHYSICAL'] : ['PHYSICAL', 'MORAL'],
    type,
  }));

/** Rosa's own, and that of her family's company. */
export function sampleBillingProfiles(): BillingProfile[] {
  const own: BillingProfile = {
    profileId: sampleId(9, 1),
    legalUserType: 'PHYSICAL',
    name: 'Rosa',
    paternalSurname: 'Treviño',
    maternalSurname: 'Garza',
    socialReason: '',
    rfc: 'TEGR790314AB1',
    zipCode: '64720',
    email: 'rosa@tienda.example',
    fiscalRegime: '626',
    billingReason: 'MX_ACQUISITION_OF_GOODS',
    shopkeeperNetsuiteId: '201001',
  };
  const company = { socialReason: 'Abarrotes Rosita, S.A. de C.V.', rfc: 'ARO150612AB1', fiscalRegime: '601' };
  const noPerson = { name: '', paternalSurname: '', maternalSurname: '' };
  return [own, { ...own, ...noPerson, ...company, profileId: sampleId(9, 2), legalUserType: 'MORAL' }];
}
