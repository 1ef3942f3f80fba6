import type { Cents } from '../money';
import type { BasketItem } from './Basket';
import type { ProductLocation, TaxType } from './Product';

interface TaxRate {
  taxType: TaxType;
  /** In percent. */
  rate: number;
  description?: string;
}

/** A warehouse as the services' second version tells it. */
export interface PackageLocation {
  locationId: string;
  locationName: string;
  optimalStock: number;
  quantityAvailable: number;
  quantityCommitted: number;
  quantityOnHand: number;
  priceLevels: {
    buyPrice: Cents;
    levels: unknown[];
    sellPrice: Cents;
    mktpPrices: { buyPrice: Cents; oldPrice: Cents; sellPrice: Cents };
  };
}

interface PackageBasketItem {
  product: { locations: PackageLocation[]; ieps?: number; iva?: number };
  quantity: number;
}

interface PricesSummary {
  priceBeforeTaxes: Cents;
  priceAfterTaxes: Cents;
  totalTaxes: { taxType: TaxType; total: Cents }[];
}

const rateOf = (taxes: TaxRate[], taxType: TaxType) => (taxes.find((tax) => tax.taxType === taxType)?.rate ?? 0) / 100;

/** Of one unit. IVA is charged on the price with IEPS; each result is rounded by itself, halves up. */
export function unitSummaryOfPackage(taxes: TaxRate[], location: PackageLocation): PricesSummary {
  const { buyPrice } = location.priceLevels.mktpPrices;
  const ieps = buyPrice * rateOf(taxes, 'IEPS');
  const iva = (buyPrice + ieps) * rateOf(taxes, 'IVA');
  return {
    priceBeforeTaxes: buyPrice,
    priceAfterTaxes: Math.round(buyPrice + ieps + iva),
    totalTaxes: [
      { taxType: 'IEPS', total: Math.round(ieps) },
      { taxType: 'IVA', total: Math.round(iva) },
    ],
  };
}

export const unitSummaryOfProduct = (taxes: TaxRate[], { prices }: Pick<ProductLocation, 'prices'>) =>
  unitSummaryOfPackage(taxes, {
    locationId: '',
    locationName: '',
    optimalStock: 0,
    quantityAvailable: 0,
    quantityCommitted: 0,
    quantityOnHand: 0,
    priceLevels: {
      buyPrice: 0,
      levels: [],
      sellPrice: 0,
      mktpPrices: {
        buyPrice: prices?.priceBeforeTaxes ?? 0,
        oldPrice: prices?.oldPrice ?? 0,
        sellPrice: prices?.sellingPrice ?? 0,
      },
    },
  });

/** Units are rounded before they are multiplied, so a total may differ by cents from one taxed as a whole. */
function addUp(lines: { unit: PricesSummary; quantity: number }[]): PricesSummary {
  const taxes = new Map<TaxType, number>();
  let priceBeforeTaxes = 0;
  let priceAfterTaxes = 0;
  for (const { unit, quantity } of lines) {
    priceBeforeTaxes += unit.priceBeforeTaxes * quantity;
    priceAfterTaxes += unit.priceAfterTaxes * quantity;
    for (const { taxType, total } of unit.totalTaxes) taxes.set(taxType, (taxes.get(taxType) ?? 0) + total * quantity);
  }
  return { priceBeforeTaxes, priceAfterTaxes, totalTaxes: [...taxes].map(([taxType, total]) => ({ taxType, total })) };
}

/** A line counts at its product's first location; one without a location adds nothing. */
export const basketSummaryOfProducts = (items: Pick<BasketItem, 'product' | 'quantity'>[]) =>
  addUp(
    items.flatMap(({ product: { locations }, quantity }) =>
      locations?.[0] ? [{ unit: unitSummaryOfProduct(locations[0].prices?.taxes ?? [], locations[0]), quantity }] : [],
    ),
  );

export const basketSummaryOfPackages = (items: PackageBasketItem[]) =>
  addUp(
    items.flatMap(({ product: { locations, ieps = 0, iva = 0 }, quantity }) => {
      const taxes: TaxRate[] = [
        { taxType: 'IEPS', rate: ieps },
        { taxType: 'IVA', rate: iva },
      ];
      return locations?.[0] ? [{ unit: unitSummaryOfPackage(taxes, locations[0]), quantity }] : [];
    }),
  );
