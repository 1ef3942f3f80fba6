import type { Basket } from '@/domain/marketplace/Basket';
import type { Product } from '@/domain/marketplace/Product';

/** The shop keeper's one basket. Quantities are units. */
export interface BasketsRepository {
  /** A shop keeper without a basket is given an empty one. */
  fetchBasket(ask?: { updateBasket?: boolean }): Promise<Basket>;
  createBasket(): Promise<void>;
  addProduct(item: { product: Product; quantity?: number }): Promise<Basket>;
  updateProduct(item: { productId: string; quantity: number }): Promise<Basket>;
  removeProduct(productId: string): Promise<Basket>;
  emptyBasket(): Promise<void>;
  addItemsBatch(batch: { itemsBatch: { product: Product; quantity: number }[] }): Promise<Basket>;
}
