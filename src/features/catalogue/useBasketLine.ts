import type { Product } from '@/domain/marketplace/Product';
import {
  useGetProductQuantity,
  useProductQuantity,
  useRemoveProduct,
  useSetQuantity,
  useUpdateProduct,
} from '@/state/basket';
import { useBasketAttempt } from '@/state/useBasketAttempt';

/** One product's line in the basket, in units. Each change tells whether it was done, and never fails. */
export function useBasketLine(product: Product) {
  const { productId } = product;
  const quantity = useProductQuantity(productId);
  const getProductQuantity = useGetProductQuantity();
  const setQuantity = useSetQuantity();
  const { updateProduct } = useUpdateProduct();
  const { removeProduct } = useRemoveProduct();
  const attempt = useBasketAttempt();

  return {
    quantity,
    newestQuantity: () => getProductQuantity(productId),
    /** To so many units in all, whether the line is there or not. */
    add: (units: number) => attempt(() => setQuantity(product, units)),
    update: (units: number) => attempt(() => updateProduct({ productId, quantity: units })),
    remove: () => attempt(() => removeProduct(productId)),
  };
}
