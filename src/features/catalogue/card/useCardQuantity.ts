import type { Product } from '@/domain/marketplace/Product';
import { useLineWrites } from '@/state/LineWrites';
import { useBasketEvents } from '@/state/useBasketEvents';
import { useIsTakingOut } from '@/state/useTakeOut';
import { useBasketLine } from '../useBasketLine';

interface Card {
  product: Product;
  userLocationId: string | undefined;
  /** In units, as every quantity here. */
  quantityAvailable: number;
  onAdded: () => void;
  onNoStock: () => void;
}

/** The number on a card runs ahead of the basket from a press until its request is over, however that ends. */
export function useCardQuantity({ product, userLocationId, quantityAvailable, onAdded, onNoStock }: Card) {
  const { productId, displaySize } = product;
  const line = useBasketLine(product);
  const events = useBasketEvents(userLocationId);
  const isTakingOut = useIsTakingOut();
  const { activities, writes } = useLineWrites();
  const activity = activities[productId];

  const countOf = (pressed: number | undefined, inBasket: number) => pressed ?? Math.min(inBasket, quantityAvailable);
  const quantityCount = countOf(activity?.quantity, line.quantity);
  const newestCount = () => countOf(writes.pressed(productId), line.newestQuantity());

  async function addProductToBasket(total: number) {
    const isDone = await line.add(total);
    if (isDone) {
      events.sendAddToBasketEvent(product, quantityCount, 'card');
      onAdded();
    }
    return isDone;
  }

  async function removeProductFromBasket(total: number) {
    const isLastPack = total < displaySize;
    const isDone = await (isLastPack ? line.remove() : line.update(total));
    if (isDone) {
      if (isLastPack) events.sendProductRemovedEvent(product);
      events.sendRemoveFromBasketEvent(product);
    }
    return isDone;
  }

  return {
    quantityCount,
    isInBasket: line.quantity > 0,
    isLoading: Boolean(activity?.running) || isTakingOut,
    handleAddProduct() {
      const total = newestCount() + displaySize;
      if (total > quantityAvailable) onNoStock();
      else writes.press(productId, 'add', total, () => addProductToBasket(total));
    },
    handleRemoveProduct() {
      const total = Math.max(0, newestCount() - displaySize);
      writes.press(productId, 'lower', total, () => removeProductFromBasket(total));
    },
  };
}
