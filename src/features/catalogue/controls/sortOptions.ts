/*
 * Pairs each sort choice with a sorting method and gives it a translated title, in the order in
 * which the choices are listed.
 */
import type { ProductSortingMethod } from '@/domain/marketplace/Product';
import { names } from '@/domain/names';
import type { Texts } from '@/texts/esMxLocale';

export const SortProductsBy = names('LESS_TO_MORE', 'MORE_TO_LESS', 'A_TO_Z', 'Z_TO_A', 'OFFERS');
export type SortProductsBy = keyof typeof SortProductsBy;

interface SortOption {
  title: string;
  sortMethod: ProductSortingMethod;
}

const inOrder: [SortProductsBy, ProductSortingMethod][] = [
  [SortProductsBy.OFFERS, 'OFFERS'],
  [SortProductsBy.LESS_TO_MORE, 'PRICE'],
  [SortProductsBy.MORE_TO_LESS, 'PRICE_DESC'],
  [SortProductsBy.A_TO_Z, 'ASC'],
  [SortProductsBy.Z_TO_A, 'DESC'],
];

/**
 * `MORE_TO_LESS`, for example, becomes the text under that key with the method 'PRICE_DESC'.
 */
export const sortOptions = (t: Texts): SortOption[] =>
  inOrder.map(([key, sortMethod]) => ({ title: t.productsGridModal[key], sortMethod }));
