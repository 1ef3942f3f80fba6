import type { Product } from '@/domain/marketplace/Product';
import { Basket } from '@/domain/marketplace/Basket';
import {
  useAddProduct,
  useGetHeldBasket,
  useProductQuantity,
  useRemoveProduct,
  useUpdateProduct,
} from '@/state/basket';
import { useBasketAttempt } from '@/state/useBasketAttempt';

/** One product's line in the basket, in units. Each change tells whether it was done, and never fails. */
export function useBasketLine(product: Product) {
  const { productId } = product;
  const quantity = useProductQuantity(productId);
  const getHeldBasket = useGetHeldBasket();
  const { addProduct } = useAddProduct();
  const { updateProduct } = useUpdateProduct();
  const { removeProduct } = useRemoveProduct();
  const attempt = useBasketAttempt();

  const update = (units: number) => updateProduct({ productId, quantity: units });
  /** For a press, which may come before `quantity` is drawn. */
  const newestQuantity = () => Basket.getProductQuantity(productId, getHeldBasket());

  return {
    quantity,
    newestQuantity,
    add: (units: number) =>
      // The line may still be there: after a minus that was taken back, or whose request was lost.
      attempt(() => (newestQuantity() > 0 ? update(units) : addProduct({ product, quantity: units }))),
    update: (units: number) => attempt(() => update(units)),
    remove: () => attempt(() => removeProduct(productId)),
  };
}
