import type { Product, ProductPrices } from '@/domain/marketplace/Product';

/** In cents, not rounded: of one unit or, where a unit is sold piece by piece, of one of its pieces. */
export function breakdownOf(
  { priceAfterTaxes, sellingPrice }: Pick<ProductPrices, 'priceAfterTaxes' | 'sellingPrice'>,
  { customerPieces }: Partial<Pick<Product, 'customerPieces'>>,
  isBreakDownPerUnit: boolean,
) {
  const pieces = (isBreakDownPerUnit && customerPieces) || 1;
  const buy = priceAfterTaxes / pieces;
  const sell = sellingPrice / pieces;
  return { buy, sell, earn: sell - buy };
}
