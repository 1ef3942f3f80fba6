import type { BillerElement, BillerInfo, BillerVariantInfo, VariantAmount } from '../src/domain/sales/billers';
import type { BillerCategoryType, ClientIdentifierType, UtilitySubcategoryType } from '../src/domain/sales/vocabulary';
import { samplePicture } from './pictures';

type Reference = [type: ClientIdentifierType, min: number, max: number];

const variant = (
  id: string,
  [esMX, enUS]: [string, string],
  posCommission: number,
  [type, min, max]: Reference,
  amount: VariantAmount,
): BillerVariantInfo => ({ id, label: { esMX, enUS }, posCommission, clientIdentifier: { type, min, max }, amount });

const element = (id: string, name: string): BillerElement => ({ id, name, logo: { uri: samplePicture(name) } });

const biller = (
  listed: BillerElement,
  category: BillerCategoryType,
  subcategory: UtilitySubcategoryType | null,
  ...variants: BillerVariantInfo[]
): BillerInfo => ({
  ...listed,
  category,
  subcategory,
  availableRegions: [],
  canBeCanceled: false,
  variants,
});

const upTo = (max: number, min = 0): VariantAmount => ({ type: 'VARIABLE', min, max });
const oneOf = (...amounts: number[]): VariantAmount => ({ type: 'LIST', amounts });
const exactly = (value: number): VariantAmount => ({ type: 'FIXED', value });

const phone: Reference = ['PHONE_NUMBER', 10, 10];
const billByBarCode: [string, string] = ['Pagar factura con código de barras', 'Pay bill with barcode'];
const billByAccount: [string, string] = ['Pagar con número de cuenta', 'Pay with account number'];
const refillPin: [string, string] = ['Comprar pin de recarga', 'Buy refill pin'];

export const TOTAL_PLAY_SERVICE = element('41cfff5e-20b6-5ea5-9593-2f0d69554ed1', 'TotalPlay');
export const BILLER_ELEMENT_TELCEL = element('183cc529-ad1a-53bd-b901-ecbd0b1f971d', 'Telcel');
export const BILLER_ELEMENT_VIRGIN = element('bf7ed985-3f48-523b-8217-83447d542c41', 'Virgin Mobile');
export const BILLER_ELEMENT_NETFLIX = element('66790604-de84-5521-aa7b-12b6250ef216', 'Netflix');

export const TOTAL_PLAY_VARIANT = variant(
  '564da03c-556b-5a2b-a045-fbe1757dabdb',
  billByBarCode,
  12,
  ['BAR_CODE', 17, 17],
  upTo(5000),
);
export const TELCEL_VARIANT = variant('2813acea-8474-5b5d-93d6-cd100c376488', refillPin, 30, phone, oneOf(1, 2, 3));
export const VIRGIN_VARIANT = variant(
  'c4d51e1d-8138-5d54-8c4e-feb7b48896fa',
  refillPin,
  20,
  ['ACCOUNT_NUMBER', 18, 18],
  upTo(2500, 1),
);

export const TOTAL_PLAY_DETAILS = biller(TOTAL_PLAY_SERVICE, 'UTILITY', 'INTERNET_AND_TV', TOTAL_PLAY_VARIANT);
export const BILLER_INFO_TELCEL = biller(BILLER_ELEMENT_TELCEL, 'TOP_UP', null, TELCEL_VARIANT);
export const BILLER_INFO_VIRGIN = biller(BILLER_ELEMENT_VIRGIN, 'TOP_UP', null, VIRGIN_VARIANT);

export const TOTAL_PLAY_IDENTIFIER_WITH_BILL = '01044102733551204';
/** Pesos that are due under that identifier. */
export const TOTAL_PLAY_BILL = 500;
export const TOTAL_PLAY_PAID_BILL_IDENTIFIER = '00000000000000000';

export const TOTAL_PLAY_PAYMENT = {
  serviceName: TOTAL_PLAY_SERVICE.name,
  serviceLogo: TOTAL_PLAY_SERVICE.logo,
  referenceNumber: TOTAL_PLAY_IDENTIFIER_WITH_BILL,
  wrongReferenceNumber: '0003033',
  amount: '$ 310.00',
  parsedAmount: 310,
  parsedAmountOnRetry: 321,
  parsedAmountWithComission: 322,
  clientAmount: 400,
};

export const TELCEL_PAYMENT = {
  parsedAmount: 100,
  parsedAmountWithCommission: 130,
  clientIdentifier: '81 1234 0077',
  parsedClientIdentifier: '8112340077',
};

/** How a reference ends tells what becomes of it, for those who try a sale. */
export const referenceEndings = {
  /** The bill has been paid. */
  paid: '00',
  /** The biller cannot tell what is owed: the amount is typed. */
  silent: '99',
  /** The biller refuses the payment. */
  refused: '13',
};

/** One for every kind of bill, and every kind of amount and reference. */
export const sampleBillers: readonly BillerInfo[] = [
  biller(
    element('agua-clara', 'Agua Clara'),
    'UTILITY',
    'WATER',
    variant('agua-clara-recibo', billByBarCode, 10, ['BAR_CODE', 20, 20], upTo(5000)),
  ),
  biller(
    element('luz-del-roble', 'Luz del Roble'),
    'UTILITY',
    'ELECTRICITY',
    variant('luz-del-roble-recibo', billByBarCode, 10, ['BAR_CODE', 30, 30], upTo(10000)),
  ),
  biller(
    element('gas-lucero', 'Gas Lucero'),
    'UTILITY',
    'GAS',
    variant('gas-lucero-cuenta', billByAccount, 12, ['ACCOUNT_NUMBER', 8, 12], upTo(5000)),
  ),
  TOTAL_PLAY_DETAILS,
  biller(
    element('pase-liebre', 'Pase Liebre'),
    'UTILITY',
    'TOLL',
    variant(
      'pase-liebre-saldo',
      ['Abonar saldo al tag', 'Add toll credit'],
      8,
      ['ACCOUNT_NUMBER', 11, 11],
      oneOf(100, 200, 500),
    ),
  ),
  biller(
    element('plan-mezquite', 'Plan Mezquite'),
    'UTILITY',
    'PHONE_POST_PAYMENT',
    variant('plan-mezquite-mes', ['Pagar plan del mes', 'Pay monthly plan'], 10, phone, upTo(3000)),
  ),
  biller(
    element('tramites-del-norte', 'Trámites del Norte'),
    'UTILITY',
    'GOVERNMENTAL',
    variant('acta', ['Acta de nacimiento', 'Birth certificate'], 15, ['ACCOUNT_NUMBER', 18, 18], exactly(125)),
    variant('refrendo', ['Refrendo vehicular', 'Vehicle permit'], 15, ['ACCOUNT_NUMBER', 6, 8], exactly(1980.5)),
  ),
  biller(
    element('hogar-propio', 'Hogar Propio'),
    'UTILITY',
    'INFONAVIT',
    variant('hogar-propio-credito', billByAccount, 10, ['ACCOUNT_NUMBER', 10, 10], upTo(20000)),
  ),
  biller(
    element('catalogo-buganvilia', 'Catálogo Buganvilia'),
    'UTILITY',
    'SELLS_BY_CATALOG',
    variant('catalogo-buganvilia-pedido', billByAccount, 9, ['ACCOUNT_NUMBER', 7, 9], upTo(8000)),
  ),
  {
    ...BILLER_INFO_TELCEL,
    variants: [
      variant(
        'telcel-recarga',
        ['Recarga de tiempo aire', 'Airtime top-up'],
        2,
        phone,
        oneOf(20, 30, 50, 100, 200, 500),
      ),
      TELCEL_VARIANT,
    ],
  },
  BILLER_INFO_VIRGIN,
  biller(
    element('movistar', 'Movistar'),
    'TOP_UP',
    null,
    variant(
      'movistar-recarga',
      ['Recarga de tiempo aire', 'Airtime top-up'],
      2,
      phone,
      oneOf(20, 30, 50, 100, 200, 500),
    ),
  ),
  biller(
    element('cine-luciernaga', 'Cine Luciérnaga'),
    'GIFT_CARD',
    null,
    variant('cine-luciernaga-doble', ['Dos entradas', 'Two tickets'], 5, phone, exactly(150)),
    variant('cine-luciernaga-familia', ['Cuatro entradas', 'Four tickets'], 5, phone, exactly(280)),
  ),
  biller(
    BILLER_ELEMENT_NETFLIX,
    'GIFT_CARD',
    null,
    variant('netflix-saldo', ['Tarjeta de saldo', 'Credit card'], 5, phone, oneOf(100, 200, 300, 600)),
  ),
];
