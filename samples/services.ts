import type { ServicePaymentItem, ServicePaymentTab } from '../src/domain/services/account';
import type { ServicePaymentBank } from '../src/domain/services/deposits';
import { inlinePicture } from './drawings';
import { samplePicture } from './pictures';
import type { Scene } from './scenes';
import { sampleCarriers } from './serviceBillers';
import { sampleServiceTile } from './serviceTiles';

/**
 * How a reference or a phone number ends decides what becomes of it, so that everything can be tried. Any other is paid
 * at once, and the same payment again within ten minutes is refused as a duplicate.
 */
export const referenceEnding = {
  /** No such customer. */
  unknown: '0000',
  /** The biller refuses the payment. */
  failed: '1111',
  /** The payment goes through two minutes later. */
  pending: '2222',
  /** The biller can't check it beforehand: the amount is free. */
  unchecked: '3333',
  /** Paid, and answered "SUCCESS": the only word after which the home tells of the gain. */
  celebrated: '4444',
};

const item = (category: string, id: string, name: string): ServicePaymentItem => ({
  id,
  name: name === 'Freedompop' ? 'FreedomPop' : name,
  image: sampleServiceTile(id) ?? samplePicture(name),
  search: category === 'TOP_UP' ? { category, group: name } : { category, subcategory: id },
});

const items = (category: string, names: Record<string, string>) =>
  Object.entries(names).map(([id, name]) => item(category, id, name));

/** The services home. */
export const sampleTabs = (): ServicePaymentTab[] => [
  {
    tabName: 'Tiempo Aire',
    sections: [
      {
        category: 'TOP_UP',
        title: 'Recargar tiempo aire',
        content: sampleCarriers.map(([name, id]) => item('TOP_UP', id, name)),
      },
    ],
  },
  {
    tabName: 'Servicios',
    sections: [
      {
        category: 'UTILITY',
        title: 'Pagar servicios',
        content: items('UTILITY', {
          ELECTRICITY: 'Luz',
          GAS: 'Gas',
          GOVERNMENTAL: 'Gobierno',
          INFONAVIT: 'Infonavit',
          INTERNET_AND_TV: 'Internet y TV',
          PHONE_POST_PAYMENT: 'Celular postpago',
          TOLL: 'Peaje',
          WATER: 'Agua',
        }),
      },
      {
        category: 'ENTERTAINMENT_AND_SALES',
        title: 'Entretenimiento y ventas',
        content: items('ENTERTAINMENT_AND_SALES', {
          AMUSEMENT_PARKS: 'Parques de diversiones',
          FOOD: 'Comida',
          GIFT_CARD: 'Tarjeta de regalo',
          MOVIES: 'Cine',
          MUSIC_VIDEO: 'Música y video',
          SOFTWARE_LICENSE: 'Licencia de software',
          TRAVEL: 'Viajes',
          VIDEO_GAMES: 'Videojuegos',
        }),
      },
    ],
  },
];

const bank = (
  bankId: number,
  name: string,
  field: string,
  size: number,
  more: Pick<ServicePaymentBank, 'accountNumber' | 'branch'>,
): ServicePaymentBank => ({
  bankId,
  bankName: name,
  label: name,
  accountName: 'Gesto Pago de Servicios S.A.P.I. de C.V.',
  field,
  legend: `Ingresa el numero de ${field.toUpperCase()}  de ${size} digitos que aparece en tu comprobante.Si tu referencia es de menos digitos, por favor completa con ceros al inicio.`,
  hasReference: true,
  paymentMethod: 'Ventanilla',
  referenceSize: { min: size, max: size },
  ...more,
});

export const getBanksFixture = (): ServicePaymentBank[] => [
  bank(2, 'Banorte-7 Eleven', 'tienda', 4, { accountNumber: '0123456789', branch: '1322' }),
  bank(3, 'Santander-Ventanilla', 'Folio', 7, { accountNumber: '01234567890', branch: '406' }),
];

/** The same, of which one takes transfers too. */
export const sampleBanks = (): ServicePaymentBank[] =>
  getBanksFixture().map((one) => (one.bankId === 3 ? { ...one, clabe: '014580012345678906' } : one));

/** A payment made so many days ago. */
interface SamplePayment {
  daysAgo: number;
  variantId: number;
  reference: string;
  amount: number;
}

/** The accounts that have been activated: pesos that they began with, and what they paid since. */
export const sampleServiceAccounts: Record<string, { openingBalance: number; payments: SamplePayment[] }> = {
  rosa: {
    openingBalance: 4000,
    payments: [
      { daysAgo: 40, variantId: 600, reference: '4410273355', amount: 231.5 },
      { daysAgo: 33, variantId: 610, reference: '120455210987', amount: 418 },
      { daysAgo: 2, variantId: 133050, reference: '8112340077', amount: 50 },
      { daysAgo: 2, variantId: 650, reference: '9901273311', amount: 389 },
      { daysAgo: 1, variantId: 1781, reference: '', amount: 200 },
      { daysAgo: 1, variantId: 124020, reference: '8119981111', amount: 20 },
    ],
  },
  tomas: { openingBalance: 180, payments: [] },
};

const banner = (title: string, text: string, shows: Scene) => inlinePicture('banner', { title, text, shows });

/** The banner pictures by the build settings that name them; here a picture's id is the name itself. */
export const sampleBanners: Record<string, string> = {
  CONTENTFUL_PAY_BANNER1_ID: banner('Recarga tiempo aire', 'De todas las compañías', 'topUp'),
  CONTENTFUL_PAY_BANNER2_ID: banner('Paga la luz y el agua', 'Sin filas, en tu tienda', 'bills'),
  CONTENTFUL_PAY_BANNER3_ID: banner('Gana con cada cobro', 'Tu comisión, al momento', 'earnings'),
  CONTENTFUL_MKT_BANNER1_ID: banner('Surte hoy', 'Recibe mañana', 'delivery'),
  CONTENTFUL_MKT_BANNER2_ID: banner('Ofertas de la semana', 'Hasta 20 % menos', 'offer'),
};
