import type { Product } from '@/domain/marketplace/Product';
import {
  useAddProduct,
  useProductQuantity,
  useReadBasketAgain,
  useRemoveProduct,
  useUpdateProduct,
} from '@/state/basket';
import { useHandleGlobalError } from '@/state/errorBus';

/** One product's line in the basket, in units. Each change tells whether it was done, and never fails. */
export function useBasketLine(product: Product) {
  const { productId } = product;
  const quantity = useProductQuantity(productId);
  const { addProduct } = useAddProduct();
  const { updateProduct } = useUpdateProduct();
  const { removeProduct } = useRemoveProduct();
  const readBasketAgain = useReadBasketAgain();
  const { handleGlobalError } = useHandleGlobalError();

  const isDone = (request: Promise<unknown>) =>
    request.then(
      () => true,
      async (error: unknown) => {
        handleGlobalError({ error });
        await readBasketAgain();
        return false;
      },
    );

  return {
    quantity,
    add: (units: number) => isDone(addProduct({ product, quantity: units })),
    update: (units: number) => isDone(updateProduct({ productId, quantity: units })),
    remove: () => isDone(removeProduct(productId)),
  };
}
