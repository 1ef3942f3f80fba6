import {
  BillingReasonType,
  type BillingProfile,
  type BillingReason,
  type FiscalData,
  type FiscalRegime,
  type OrderBillingProfile,
} from '../src/domain/billing';
import { ROSA } from './personas';

const regimes: [code: string, description: string, type: string][] = [
  ['601', 'General de Ley Personas Morales', 'MX_MORAL_PERSON_GENERAL_LAW'],
  ['603', 'Personas Morales con Fines no Lucrativos', 'MX_MORAL_PERSON_GENERAL_LAW'],
  ['605', 'Sueldos y Salarios e Ingresos Asimilados a Salarios', 'MX_WAGES_AND_SALARIES'],
  ['606', 'Arrendamiento', 'MX_LEASING'],
  ['612', 'Personas Físicas con Actividades Empresariales y Profesionales', 'MX_PHYSICAL_PERSON_BUSINESS'],
  ['616', 'Sin obligaciones fiscales', 'MX_NO_TAX_OBLIGATIONS'],
  ['621', 'Incorporación Fiscal', 'MX_TAX_INCORPORATION'],
  ['625', 'Actividades Empresariales con ingresos a través de Plataformas Tecnológicas', 'MX_PLATFORMS'],
  ['626', 'Régimen Simplificado de Confianza', 'MX_SIMPLIFIED_TRUST'],
];

export const sampleFiscalRegimes = (): FiscalRegime[] =>
  regimes.map(([code, description, type]) => ({ code, description, type }));

export const FIXTURE_FISCAL_REGIME = { regimes: sampleFiscalRegimes().filter(({ code }) => code === '603') };

const fiscalTypes = (...codes: string[]) => ({
  fiscalTypes: regimes.filter(([code]) => codes.includes(code)).map(([id, description]) => ({ id, description })),
});

export const createFiscalTypesResponse = () => fiscalTypes('605', '606');

/** The regimes that a card merchant may choose from. */
export const sampleFiscalTypes = () => fiscalTypes('605', '606', '612', '621', '625', '626');

const goods: BillingReason = {
  code: 'G01',
  description: 'Adquisición de mercancías',
  allowedFor: ['PHYSICAL', 'MORAL'],
  type: 'MX_ACQUISITION_OF_GOODS',
};

export const FIXTURE_BILLING_REASON = { reasons: [goods] };

const numbered = (letter: string, last: number) =>
  Array.from({ length: last }, (_, index) => letter + String(index + 1).padStart(2, '0'));

/** The tax authority's codes, in the order of the reasons. */
const reasonCodes = [...numbered('G', 3), ...numbered('I', 8), ...numbered('D', 10), 'P01'];

export const sampleBillingReasons = (): BillingReason[] =>
  Object.values(BillingReasonType).map((type, index) => ({
    code: reasonCodes[index]!,
    description: type === goods.type ? goods.description : type,
    // Only people deduct what they spend on themselves.
    allowedFor: reasonCodes[index]!.startsWith('D') ? ['PHYSICAL'] : ['PHYSICAL', 'MORAL'],
    type,
  }));

type Profile = Omit<BillingProfile, 'shopkeeperNetsuiteId'>;

const physical: Profile = {
  profileId: '3b0fa7ed-c918-4c57-adfe-f07a64c24cce',
  legalUserType: 'PHYSICAL',
  name: 'name user test',
  paternalSurname: 'paternal surname test physical',
  maternalSurname: 'maternal surname test physical',
  socialReason: '',
  rfc: 'TEGR790314ABA',
  zipCode: '1111',
  email: ROSA.email,
  fiscalRegime: '',
  billingReason: goods.type,
};

const moral: Profile = {
  ...physical,
  profileId: '3b0fa7ed-c918-4c57-adfe-f07a64c24ccf',
  legalUserType: 'MORAL',
  name: 'name company test',
  paternalSurname: 'paternal surname test moral',
  maternalSurname: 'maternal surname test moral',
  socialReason: 'company',
  rfc: 'TEGR790314ABB',
  zipCode: '2222',
};

export const BILLING_PROFILE_USER_REQUEST_INVOICE: BillingProfile = { ...physical, shopkeeperNetsuiteId: '4444' };
export const BILLING_PROFILE_COMPANY_REQUEST_INVOICE: BillingProfile = { ...moral, shopkeeperNetsuiteId: '4444' };
export const BILLING_PROFILE_USER_CREATE_ORDER: OrderBillingProfile = { ...physical, userExternalId: '11242' };

export const FIXTURE_BILLING_PROFILES = {
  profiles: [{ ...BILLING_PROFILE_USER_REQUEST_INVOICE }, { ...BILLING_PROFILE_COMPANY_REQUEST_INVOICE }],
};

export const CORRECT_BILL: Omit<FiscalData, 'email'> = {
  name: 'Tienda de abarrotes',
  rfc: physical.rfc,
  type: 'PHYSICAL_PERSON',
  usage: 'G01',
};

/** The name that the component catalogue refuses. */
export const ERROR_BILL_NAME = 'ERROR';
export const ERROR_BILL = { ...CORRECT_BILL, name: ERROR_BILL_NAME };

/** The two as Rosa's own and that of her family's company, filled so that the invoice form takes them. */
export function sampleBillingProfiles(): BillingProfile[] {
  const shop = { zipCode: ROSA.shop!.address.zipCode, shopkeeperNetsuiteId: ROSA.shop!.netsuiteId };
  const person = { name: ROSA.name, paternalSurname: ROSA.fatherLastName, maternalSurname: ROSA.motherLastName };
  const company = {
    name: '',
    paternalSurname: '',
    maternalSurname: '',
    socialReason: 'Abarrotes Rosita, S.A. de C.V.',
  };
  return [
    { ...physical, ...shop, ...person, rfc: 'TEGR790314AB1', fiscalRegime: '626', billingReason: goods.code },
    { ...moral, ...shop, ...company, rfc: 'ARO150612AB1', fiscalRegime: '601', billingReason: goods.code },
  ];
}
