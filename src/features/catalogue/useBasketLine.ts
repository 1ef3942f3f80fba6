import type { Product } from '@/domain/marketplace/Product';
import { useAddProduct, useProductQuantity, useRemoveProduct, useUpdateProduct } from '@/state/basket';
import { useBasketAttempt } from '@/state/useBasketAttempt';

/** One product's line in the basket, in units. Each change tells whether it was done, and never fails. */
export function useBasketLine(product: Product) {
  const { productId } = product;
  const quantity = useProductQuantity(productId);
  const { addProduct } = useAddProduct();
  const { updateProduct } = useUpdateProduct();
  const { removeProduct } = useRemoveProduct();
  const attempt = useBasketAttempt();

  return {
    quantity,
    add: (units: number) => attempt(() => addProduct({ product, quantity: units })),
    update: (units: number) => attempt(() => updateProduct({ productId, quantity: units })),
    remove: () => attempt(() => removeProduct(productId)),
  };
}
