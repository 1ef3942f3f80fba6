import type { BasketPrices } from '../src/domain/marketplace/Basket';
import type { ProductDto, TaxType } from '../src/domain/marketplace/Product';
import { productPricesFromProductLocationsGivenUserLocationId } from '../src/domain/marketplace/productAtLocation';

export interface Line {
  product: ProductDto;
  /** In units. */
  quantity: number;
}

/** Whole cents, as the services add them up: each line's taxes are rounded, and IVA is charged on top of IEPS. */
export function totals(lines: Line[], locationId: string): BasketPrices {
  const taxes = new Map<TaxType, number>();
  let priceBeforeTaxes = 0;
  for (const { product, quantity } of lines) {
    const prices = productPricesFromProductLocationsGivenUserLocationId(product.locations, locationId);
    const amount = prices.priceBeforeTaxes * quantity;
    const rateOf = (taxType: TaxType) => prices.taxes.find((tax) => tax.taxType === taxType)?.rate ?? 0;
    const ieps = Math.round((amount * rateOf('IEPS')) / 100);
    const iva = Math.round(((amount + ieps) * rateOf('IVA')) / 100);
    priceBeforeTaxes += amount;
    for (const { taxType } of prices.taxes) {
      taxes.set(taxType, (taxes.get(taxType) ?? 0) + (taxType === 'IEPS' ? ieps : iva));
    }
  }
  const taxesBreakdown = [...taxes].map(([type, cost]) => ({ type, cost }));
  return {
    priceBeforeTaxes,
    priceAfterTaxes: taxesBreakdown.reduce((sum, { cost }) => sum + cost, priceBeforeTaxes),
    taxesBreakdown,
  };
}
