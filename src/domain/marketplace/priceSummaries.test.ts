import { aLocation, aProduct, somePrices } from '../../../samples/aProduct';
import { computeManyDisplayUnit, computeSingleDisplayUnit } from './displayUnits';
import { Utils } from './package';
import type { PackageLocation } from './priceSummaries';

const taxes = (IEPS: number, IVA: number) => [
  { taxType: 'IVA' as const, rate: IVA, description: '' },
  { taxType: 'IEPS' as const, rate: IEPS, description: '' },
];
const warehouse = (buyPrice: number): PackageLocation => ({
  locationId: '17',
  locationName: '',
  optimalStock: 0,
  quantityAvailable: 0,
  quantityCommitted: 0,
  quantityOnHand: 0,
  priceLevels: { buyPrice: 1, levels: [], sellPrice: 1, mktpPrices: { buyPrice, oldPrice: 0, sellPrice: 0 } },
});

it.each([
  { buy: 10000, IEPS: 2.5, IVA: 5, after: 10763, ieps: 250, iva: 513 },
  { buy: 10000, IEPS: 8, IVA: 16, after: 12528, ieps: 800, iva: 1728 },
  { buy: 2597, IEPS: 0, IVA: 16, after: 3013, ieps: 0, iva: 416 },
  { buy: 10000, IEPS: 0, IVA: 0, after: 10000, ieps: 0, iva: 0 },
])('$buy cents with IEPS $IEPS % and IVA $IVA % cost $after', ({ buy, IEPS, IVA, after, ieps, iva }) => {
  const summary = {
    priceBeforeTaxes: buy,
    priceAfterTaxes: after,
    totalTaxes: [
      { taxType: 'IEPS', total: ieps },
      { taxType: 'IVA', total: iva },
    ],
  };
  const location = aLocation({ prices: somePrices({ priceBeforeTaxes: buy }) });
  expect(Utils.Products.V2.calculatePricesSummary(taxes(IEPS, IVA), warehouse(buy))).toEqual(summary);
  expect(Utils.Products.V1.calculatePricesSummary(taxes(IEPS, IVA), location)).toEqual(summary);
});

it('rounds a basket’s units before it multiplies them', () => {
  const product = aProduct('1', { locations: [aLocation({ prices: somePrices({ priceBeforeTaxes: 2597 }) })] });
  const nowhere = aProduct('2', { locations: [] });
  const summary = {
    priceBeforeTaxes: 10388,
    priceAfterTaxes: 12052,
    totalTaxes: [
      { taxType: 'IEPS', total: 0 },
      { taxType: 'IVA', total: 1664 },
    ],
  };
  const { V1, V2 } = Utils.Basket;
  expect(
    V1.calculatePricesSummary([
      { product, quantity: 3 },
      { product: nowhere, quantity: 9 },
      { product, quantity: 1 },
    ]),
  ).toEqual(summary);
  expect(V2.calculatePricesSummary([{ product: { locations: [warehouse(2597)], iva: 16 }, quantity: 4 }])).toEqual(
    summary,
  );
  expect(V1.calculatePricesSummary([])).toEqual({ priceBeforeTaxes: 0, priceAfterTaxes: 0, totalTaxes: [] });
});

it.each([
  { words: 'Caja con 4 Latas de 473ml', one: 'caja', many: 'cajas' },
  { words: 'TIRA 12 RASTRILLOS', one: 'tira', many: 'tiras' },
  { words: 'Botellón 1 L', one: 'botellón', many: 'botellones' },
  { words: '12', one: '', many: 'es' },
  { words: undefined, one: 'display', many: 'displays' },
])('names one pack of "$words" $one, several $many', ({ words, one, many }) => {
  expect(computeSingleDisplayUnit(words)).toBe(one);
  expect(computeManyDisplayUnit(words)).toBe(many);
});
