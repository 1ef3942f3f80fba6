import type { BillerInfo, BillerVariantInfo, VariantAmount } from '../src/domain/sales/billers';
import type { BillerCategoryType, ClientIdentifierType, UtilitySubcategoryType } from '../src/domain/sales/vocabulary';
import { samplePicture } from './pictures';

/** As the service lists them: the logo is an address. */
export type SampleBiller = Omit<BillerInfo, 'logo'> & { logo: string };

type Reference = [type: ClientIdentifierType, min: number, max: number];

const variant = (
  id: string,
  [esMX, enUS]: [string, string],
  posCommission: number,
  [type, min, max]: Reference,
  amount: VariantAmount,
): BillerVariantInfo => ({ id, label: { esMX, enUS }, posCommission, clientIdentifier: { type, min, max }, amount });

const biller = (
  id: string,
  name: string,
  category: BillerCategoryType,
  subcategory: UtilitySubcategoryType | null,
  ...variants: BillerVariantInfo[]
): SampleBiller => ({
  id,
  name,
  logo: samplePicture(name),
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
const billByBarCode: [string, string] = ['Pagar recibo con código de barras', 'Pay bill with barcode'];
const billByAccount: [string, string] = ['Pagar con número de cuenta', 'Pay with account number'];
const topUp: [string, string] = ['Recarga de tiempo aire', 'Airtime top-up'];

/** How a reference ends tells what becomes of it, for those who try a sale. */
export const referenceEndings = {
  /** The bill has been paid. */
  paid: '00',
  /** The biller cannot tell what is owed: the amount is typed. */
  silent: '99',
  /** The biller refuses the payment. */
  refused: '13',
};

/** Invented companies: one for every kind of bill, and every kind of amount and reference. */
export const sampleBillers: readonly SampleBiller[] = [
  biller(
    'agua-clara',
    'Agua Clara',
    'UTILITY',
    'WATER',
    variant('agua-clara-recibo', billByBarCode, 10, ['BAR_CODE', 20, 20], upTo(5000)),
  ),
  biller(
    'luz-del-roble',
    'Luz del Roble',
    'UTILITY',
    'ELECTRICITY',
    variant('luz-del-roble-recibo', billByBarCode, 10, ['BAR_CODE', 30, 30], upTo(10000)),
  ),
  biller(
    'gas-lucero',
    'Gas Lucero',
    'UTILITY',
    'GAS',
    variant('gas-lucero-cuenta', billByAccount, 12, ['ACCOUNT_NUMBER', 8, 12], upTo(5000)),
  ),
  biller(
    'enlace-colibri',
    'Enlace Colibrí',
    'UTILITY',
    'INTERNET_AND_TV',
    variant('enlace-colibri-recibo', billByBarCode, 12, ['BAR_CODE', 17, 17], upTo(5000)),
    variant(
      'enlace-colibri-telefono',
      ['Pagar con número de teléfono', 'Pay with phone number'],
      12,
      phone,
      upTo(5000),
    ),
  ),
  biller(
    'pase-liebre',
    'Pase Liebre',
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
    'plan-mezquite',
    'Plan Mezquite',
    'UTILITY',
    'PHONE_POST_PAYMENT',
    variant('plan-mezquite-mes', ['Pagar plan del mes', 'Pay monthly plan'], 10, phone, upTo(3000)),
  ),
  biller(
    'tramites-del-norte',
    'Trámites del Norte',
    'UTILITY',
    'GOVERNMENTAL',
    variant('acta', ['Acta de nacimiento', 'Birth certificate'], 15, ['ACCOUNT_NUMBER', 18, 18], exactly(125)),
    variant('refrendo', ['Refrendo vehicular', 'Vehicle permit'], 15, ['ACCOUNT_NUMBER', 6, 8], exactly(1980.5)),
  ),
  biller(
    'hogar-propio',
    'Hogar Propio',
    'UTILITY',
    'INFONAVIT',
    variant('hogar-propio-credito', billByAccount, 10, ['ACCOUNT_NUMBER', 10, 10], upTo(20000)),
  ),
  biller(
    'catalogo-buganvilia',
    'Catálogo Buganvilia',
    'UTILITY',
    'SELLS_BY_CATALOG',
    variant('catalogo-buganvilia-pedido', billByAccount, 9, ['ACCOUNT_NUMBER', 7, 9], upTo(8000)),
  ),
  biller(
    'movil-mezquite',
    'Móvil Mezquite',
    'TOP_UP',
    null,
    variant('movil-mezquite-recarga', topUp, 2, phone, oneOf(20, 30, 50, 100, 200, 500)),
  ),
  biller(
    'celular-nopalito',
    'Celular Nopalito',
    'TOP_UP',
    null,
    variant('celular-nopalito-recarga', topUp, 3, phone, upTo(1000, 10)),
  ),
  biller(
    'cine-luciernaga',
    'Cine Luciérnaga',
    'GIFT_CARD',
    null,
    variant('cine-luciernaga-doble', ['Dos entradas', 'Two tickets'], 5, phone, exactly(150)),
    variant('cine-luciernaga-familia', ['Cuatro entradas', 'Four tickets'], 5, phone, exactly(280)),
  ),
  biller(
    'juegos-papalote',
    'Juegos Papalote',
    'GIFT_CARD',
    null,
    variant('juegos-papalote-saldo', ['Tarjeta de saldo', 'Credit card'], 5, phone, oneOf(100, 200, 300, 600)),
  ),
];
