import type { BillerGroup, BillerService, TopUpSubcategory } from '../src/domain/services/billers';
import { builder } from './builder';
import { asAddress, samplePicture } from './pictures';

interface Offer {
  biller: Partial<BillerService['biller']> & Pick<BillerService['biller'], 'billerId' | 'name' | 'subcategory'>;
  condition?: Partial<BillerService['condition']>;
  variant: Partial<BillerService['variant']> & Pick<BillerService['variant'], 'variantId' | 'name' | 'amount'>;
}

const commission = (
  amount: number,
  shopkeeperCommision: BillerService['condition']['commission']['shopkeeperCommision'],
) => ({ type: 'ADD_TO_AMOUNT', amount, amountType: 'VARIABLE', isOptional: true, shopkeeperCommision });

const digits = (...params: number[]) =>
  ({ description: 'Código de barras', length: { type: 'LIST', params } }) as const;

const within = (hours: number) => ({ days: 0, hours, minutes: 0, workingDays: true, type: 'FROM_EVENT' });

/** A payable offer with what most of them have in common. */
const offer = ({ biller, condition, variant }: Offer): BillerService => ({
  biller: { serviceType: 15, category: 'UTILITY', referenceImage: null, logo: null, ...biller },
  condition: {
    serviceOrProduct: biller.name,
    commission: commission(8, { type: 'PERCENT', amount: 5 }),
    reference: digits(10),
    isReferenceAlphanumeric: false,
    acceptsPartialPayments: false,
    minimumPaymentAmount: null,
    maximumPaymentAmount: null,
    acceptsLatePayments: false,
    clarificationTime: { ...within(0), days: 5 },
    applicationTime: within(24),
    paymentPeriod: 'Bimestral',
    coverage: 'MX',
    referenceChange: 'Acudir directamente a las oficinas del proveedor',
    verifyReference: true,
    canIquireBalance: false,
    hasCutOffDate: false,
    hasDueDate: false,
    connectionType: 'Batch',
    onServiceSuspended: 'Ir a las oficinas del proveedor y pagar el costo de reconexión',
    onLessPayment: 'No acepta pagos menores',
    customerServicePhone: '8005550100',
    ...condition,
  },
  variant: {
    frontType: 2,
    hasVerifierDigit: false,
    showHelp: false,
    referenceType: 'c',
    legend: `Para dudas sobre tu pago llama a ${biller.name} al 800 555 0100.`,
    ...variant,
  },
});

/** The one that shows how a name and its place arrive together. */
export const waterOfCancun = () =>
  offer({
    biller: { billerId: 56, name: 'AGUAKAN (Cancun)', subcategory: 'WATER' },
    condition: {
      serviceOrProduct: 'AGUAKAN',
      reference: digits(27),
      onServiceSuspended: 'Ir directo a AGUAKAN oficinas y pagar el costo de reconexión',
    },
    variant: { variantId: 185, name: 'Agua Cancun (Mun. de Benito Juarez y de Isla Mujeres)', amount: 10 },
  });

/** A bill with a frame around its reference. */
const billPicture = asAddress(
  '<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" font-family="sans-serif"><rect x="20" width="200" height="240" rx="8" fill="#fff"/><text x="36" y="34" font-size="18" font-weight="700" fill="#0b7035">Recibo</text><path d="M36 58h110M36 78h150M36 98h80M36 118h130" stroke="#dfe3e6" stroke-width="8"/><rect x="30" y="146" width="180" height="72" rx="6" fill="none" stroke="#d61b1a" stroke-width="4"/><text x="42" y="172" font-size="13" fill="#6b7379">No. de servicio</text><text x="42" y="200" font-size="20" font-weight="700">120455210987</text></svg>',
);

const bill = (billerId: number, subcategory: string, name: string, condition?: Offer['condition']) =>
  offer({
    biller: {
      billerId,
      name,
      subcategory,
      logo: samplePicture(name.split(' ')[0]!),
      referenceImage: subcategory === 'ELECTRICITY' ? billPicture : null,
    },
    condition,
    variant: { variantId: billerId * 10, name: `Recibo ${name.split(' (')[0]}`, amount: 100 },
  });

const bills = () => [
  waterOfCancun(),
  bill(60, 'WATER', 'Agua del Norte (Monterrey)', { acceptsPartialPayments: true }),
  bill(61, 'ELECTRICITY', 'Luz Regiomontana', {
    reference: digits(12, 30),
    commission: commission(10, { type: 'FIXED', amount: 4 }),
  }),
  bill(62, 'GAS', 'Gas Cerro Azul (Nuevo León)'),
  bill(63, 'GOVERNMENTAL', 'Predial Monterrey', {
    isReferenceAlphanumeric: true,
    reference: { description: 'Expediente catastral', length: { type: 'RANGE', params: { min: 8, max: 15 } } },
  }),
  bill(64, 'INFONAVIT', 'Infonavit', { acceptsPartialPayments: true }),
  bill(65, 'INTERNET_AND_TV', 'Red Cometa'),
  bill(66, 'INTERNET_AND_TV', 'Cable Sierra'),
  bill(67, 'PHONE_POST_PAYMENT', 'Telcel (plan)', { acceptsPartialPayments: true }),
  bill(68, 'TOLL', 'Pase Norte', { reference: digits(11), acceptsPartialPayments: true, verifyReference: false }),
];

/** By subcategory, the names and ids of the groups that sell codes. */
const groups: Record<string, [string, number][]> = {
  MUSIC_VIDEO: [
    ['Deezer', 142],
    ['Netflix', 178],
    ['Spotify', 577],
    ['Paramount+', 1544],
    ['Prime Video', 1479],
    ['Crunchyroll', 703],
  ],
  AMUSEMENT_PARKS: [['Bosque Fantasía', 2001]],
  FOOD: [['Tacos El Faro', 2002]],
  GIFT_CARD: [['Tienda Amiga', 2003]],
  MOVIES: [['Cine Estrella', 2004]],
  SOFTWARE_LICENSE: [['Escudo Antivirus', 2005]],
  TRAVEL: [['Autobuses Sierra Madre', 2006]],
  VIDEO_GAMES: [['Arcadia', 2007]],
};

export const sampleBillerGroups = (): BillerGroup[] =>
  Object.entries(groups).flatMap(([subcategory, members]) =>
    members.map(([group, id]) => ({
      group,
      category: 'ENTERTAINMENT_AND_SALES',
      subcategory,
      logo: samplePicture(group),
      items: [{ item: group, biller_ids: [id] }],
    })),
  );

const codes = () =>
  sampleBillerGroups().flatMap(({ group, category, subcategory, logo, items }) =>
    [100, 200, 500].map((amount, index) =>
      offer({
        biller: { billerId: items[0]!.biller_ids[0]!, name: group, category, subcategory, logo },
        condition: { commission: commission(0, { type: 'PERCENT', amount: 4 }), verifyReference: false },
        variant: { variantId: items[0]!.biller_ids[0]! * 10 + index, name: `${group} $${amount}`, amount },
      }),
    ),
  );

/** The phone companies: the name of the group, and the id. */
export const sampleCarriers: [string, string][] = [
  ['AT-T', '115'],
  ['Bait', '1487'],
  ['Freedompop', '1128'],
  ['Movistar', '124'],
  ['Telcel', '133'],
  ['Unefon', '116'],
  ['Virgin Mobile', '104'],
];

const PREPAID = 'Recargas (prepago)';
const POSTPAID = 'Plan (postpago)';

export const createMockTopUpSubCategory = builder<TopUpSubcategory>(() => ({
  subcategory: PREPAID,
  image: samplePicture('Telcel'),
  type: 'prepaid',
}));

export const createMockTopUpSubCategories = (overrides: Partial<TopUpSubcategory>[] = [{}]) =>
  overrides.map(createMockTopUpSubCategory);

export function sampleTopUpSubcategories(carrier: string) {
  const image = samplePicture(carrier);
  return createMockTopUpSubCategories([{ image }, { image, subcategory: POSTPAID, type: 'postpaid' }]);
}

export const sampleTopUps = (carrier: string, subcategory: string): BillerService[] => {
  const billerId = Number(sampleCarriers.find(([name]) => name === carrier)?.[1]);
  if (!billerId) return [];
  const logo = samplePicture(carrier);
  if (subcategory === POSTPAID) {
    const biller = { billerId, name: `${carrier} (plan)`, subcategory: 'PHONE_POST_PAYMENT', logo };
    return [offer({ biller, variant: { variantId: billerId * 1000, name: `Plan ${carrier}`, amount: 0 } })];
  }
  return [20, 50, 100, 200].map((amount) =>
    offer({
      biller: { billerId, name: carrier, category: 'TOP_UP', subcategory: 'TOP_UP', logo },
      condition: { commission: commission(0, { type: 'PERCENT', amount: 5 }), connectionType: 'Online' },
      variant: { variantId: billerId * 1000 + amount, name: `Recarga de $${amount}`, amount },
    }),
  );
};

/** Everything that can be paid from the service account. */
export const sampleServiceBillers = (): BillerService[] => [
  ...bills(),
  ...codes(),
  ...sampleCarriers.flatMap(([carrier]) =>
    sampleTopUpSubcategories(carrier).flatMap(({ subcategory }) => sampleTopUps(carrier, subcategory)),
  ),
];
