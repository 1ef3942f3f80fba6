import { isNetworkError } from '@/domain/errors';
import type { Product } from '@/domain/marketplace/Product';

/** Products asked for at a time. */
export const PAGE_SIZE = 10;

export interface ListRead {
  products: Product[] | undefined;
  error: Error | null;
  isFetching: boolean;
}

/** A refusal leaves the products that are there in sight; a lost connection takes their place. */
export function listState({ products, error, isFetching }: ListRead) {
  const hasProducts = Boolean(products?.length);
  if (isFetching) return hasProducts ? 'filled' : 'loading';
  if (error && (!hasProducts || isNetworkError(error))) return 'failed';
  return hasProducts ? 'filled' : 'empty';
}
