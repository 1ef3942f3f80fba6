import { useRef, useState } from 'react';
import type { Product } from '@/domain/marketplace/Product';
import { useClock } from '@/ports/accessors';
import { PAUSE_IN_PRESSES } from '@/state/basket';
import { useFreshState } from '@/state/hooks/useFreshState';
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
  const { displaySize } = product;
  const { clock } = useClock();
  const line = useBasketLine(product);
  const events = useBasketEvents(userLocationId);
  const isTakingOut = useIsTakingOut();
  const [lastPress, setLastPress, newestPress] = useFreshState<{ total: number } | undefined>(undefined);
  const [requests, setRequests] = useState(0);
  // Nothing cancels a waiting press: it is sent also when the card is gone.
  const [debounced] = useState(() => {
    const debouncer = () => clock.debounce((send: () => void) => send(), PAUSE_IN_PRESSES);
    return { add: debouncer(), remove: debouncer() };
  });
  // A plus and a minus close together must reach the service in their order.
  const queue = useRef(Promise.resolve());

  const countOf = (press: typeof lastPress, inBasket: number) => press?.total ?? Math.min(inBasket, quantityAvailable);
  const quantityCount = countOf(lastPress, line.quantity);
  const newestCount = () => countOf(newestPress(), line.newestQuantity());

  function press(kind: keyof typeof debounced, total: number, request: (total: number) => Promise<void>) {
    const thisPress = { total };
    setLastPress(thisPress);
    debounced[kind](() => {
      setRequests((count) => count + 1);
      queue.current = queue.current
        .then(() => request(total))
        .finally(() => {
          setRequests((count) => count - 1);
          setLastPress((last) => (last === thisPress ? undefined : last));
        });
    });
  }

  async function addProductToBasket(total: number) {
    if (!(await (total > displaySize ? line.update(total) : line.add(total)))) return;
    events.sendAddToBasketEvent(product, quantityCount, 'card');
    onAdded();
  }

  async function removeProductFromBasket(total: number) {
    const isLastPack = total < displaySize;
    if (!(await (isLastPack ? line.remove() : line.update(total)))) return;
    if (isLastPack) events.sendProductRemovedEvent(product);
    events.sendRemoveFromBasketEvent(product);
  }

  return {
    quantityCount,
    isInBasket: line.quantity > 0,
    isLoading: requests > 0 || isTakingOut,
    handleAddProduct() {
      const total = newestCount() + displaySize;
      if (total > quantityAvailable) onNoStock();
      else press('add', total, addProductToBasket);
    },
    handleRemoveProduct: () => press('remove', Math.max(0, newestCount() - displaySize), removeProductFromBasket),
  };
}
