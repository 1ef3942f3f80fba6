import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { anEmptyBasket, Basket } from '@/domain/marketplace/Basket';
import type { Product } from '@/domain/marketplace/Product';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { useBasketsRepository } from '@/ports/accessors';
import type { BasketsRepository } from '@/ports/repositories/BasketsRepository';
import { named, run, type ReadOptions } from './operations';
import { useSendBrazeEvent } from './tracking';

export const BasketQueryKeys = {
  FETCH_BASKET: 'fetchBasket',
  ADD_PRODUCT: 'addProduct',
  UPDATE_PRODUCT: 'updateProduct',
  REMOVE_PRODUCT: 'removeProduct',
  EMPTY_BASKET: 'emptyBasket',
  ADD_ITEMS_BATCH: 'addItemsBatch',
} as const;

const HELD_BASKET = [BasketQueryKeys.FETCH_BASKET];

/** Milliseconds in which a further press on a quantity joins the one before it. */
export const PAUSE_IN_PRESSES = 500;

/** The one basket that every screen shows: always as the service answered it last. */
export function useFetchBasket(options?: ReadOptions<Basket>, ask?: { updateBasket?: boolean }) {
  const { basketsRepository } = useBasketsRepository();
  return named(
    'basket',
    // eslint-disable-next-line @tanstack/query/exhaustive-deps -- there is one basket, however asked for
    useQuery({ queryKey: HELD_BASKET, queryFn: () => basketsRepository.fetchBasket({ ...ask }), ...options }),
  );
}

function useBasketRead() {
  const { basketsRepository } = useBasketsRepository();
  return { queryKey: HELD_BASKET, queryFn: () => basketsRepository.fetchBasket({}) };
}

/** A product's units in the basket that is held. Asks for nothing, and draws again only when that number changes. */
export function useProductQuantity(productId: string) {
  const select = (basket: Basket) => Basket.getProductQuantity(productId, basket);
  return useQuery({ ...useBasketRead(), enabled: false, select }).data ?? 0;
}

const isThere = () => true;

/** For a screen that needs a basket but shows none of it: reads it only where none is held. */
export const useHasBasket = () =>
  named('hasBasket', useQuery({ ...useBasketRead(), refetchOnMount: false, select: isThere }), false);

/** After a change that failed: only its answer may have been lost. Never fails; the read keeps its own error. */
export function useReadBasketAgain() {
  const queryClient = useQueryClient();
  const read = useBasketRead();
  return async () => {
    // Gone after a sign-out.
    if (!queryClient.getQueryState(HELD_BASKET)) return;
    await queryClient.cancelQueries({ queryKey: HELD_BASKET });
    await queryClient.prefetchQuery(read);
  };
}

/** The numbers of the change that was sent last, and of the one whose answer is held. */
const changes = { sent: 0, held: 0 };

const CHANGE = { isBasketChange: true };

/** For a change that waits: also the read after a failed one, since the next press in its line waits for both. */
export function useIsOtherChangeUnderWay() {
  const queryClient = useQueryClient();
  return () =>
    queryClient.isMutating({ predicate: ({ meta }) => meta === CHANGE }) > 1 ||
    queryClient.isFetching({ queryKey: HELD_BASKET }) > 0;
}

/** A change of the basket. It is done when every screen has the basket that came of it. */
export function useChange<N extends string, V, T extends Basket | void>(
  name: N,
  change: (baskets: BasketsRepository, value: V) => Promise<T>,
) {
  const { basketsRepository } = useBasketsRepository();
  const queryClient = useQueryClient();
  const timesUpdated = () => queryClient.getQueryState(HELD_BASKET)?.dataUpdateCount;
  return run(
    name,
    useMutation({
      mutationKey: [name],
      meta: CHANGE,
      mutationFn: (value: V) => change(basketsRepository, value),
      onMutate: () => ({ number: ++changes.sent, updatesBefore: timesUpdated() }),
      onSuccess(basket, _value, thisChange) {
        // A sign-out forgets the changes under way: their answers belong to the former shop.
        const isRemembered = queryClient.isMutating({ predicate: ({ state }) => state.context === thisChange });
        if (!isRemembered) return undefined;
        const held = { queryKey: HELD_BASKET };
        // Another answer came in between: nobody knows which of the two the service worked out last.
        const isUnsure = thisChange.updatesBefore !== timesUpdated();
        const isOvertaken = thisChange.number < changes.held;
        if (!isOvertaken) {
          changes.held = thisChange.number;
          queryClient.setQueryData(HELD_BASKET, basket ?? anEmptyBasket());
        }
        // A read from before the change would bring the former basket back: it starts anew.
        if (!isUnsure && !queryClient.isFetching(held)) return undefined;
        const reading = queryClient.invalidateQueries(held);
        return isOvertaken ? reading : undefined;
      },
    }),
  );
}

export function useAddProduct() {
  const { sendBrazeEvent } = useSendBrazeEvent();
  return useChange(
    BasketQueryKeys.ADD_PRODUCT,
    async (baskets, item: Parameters<BasketsRepository['addProduct']>[0]) => {
      const basket = await baskets.addProduct(item);
      sendBrazeEvent(BrazeEventType.PRODUCT_ADDED, { product_id: item.product.externalId });
      return basket;
    },
  );
}

export const useUpdateProduct = () =>
  useChange(BasketQueryKeys.UPDATE_PRODUCT, (baskets, item: { productId: string; quantity: number }) =>
    baskets.updateProduct(item),
  );

export const useRemoveProduct = () =>
  useChange(BasketQueryKeys.REMOVE_PRODUCT, (baskets, productId: string) => baskets.removeProduct(productId));

export const useAddItemsBatch = () =>
  useChange(BasketQueryKeys.ADD_ITEMS_BATCH, (baskets, batch: Parameters<BasketsRepository['addItemsBatch']>[0]) =>
    baskets.addItemsBatch(batch),
  );

export const useEmptyBasket = () =>
  useChange(BasketQueryKeys.EMPTY_BASKET, (baskets, _: void) => baskets.emptyBasket());

/** Has the service put today's prices on every line. */
export const useRefreshBasket = () =>
  useChange('refreshBasket', (baskets, _: void) => baskets.fetchBasket({ updateBasket: true }));

/** For work that goes on after a wait: the basket as it is held by then. */
export function useGetHeldBasket() {
  const queryClient = useQueryClient();
  return () => queryClient.getQueryData<Basket>(HELD_BASKET);
}

/** For a press, which may come before `useProductQuantity` is drawn. */
export function useGetProductQuantity() {
  const getHeldBasket = useGetHeldBasket();
  return (productId: string) => Basket.getProductQuantity(productId, getHeldBasket());
}

/** In units. A line can be changed only where there is one, and added only where there is none. */
export function useSetQuantity() {
  const getProductQuantity = useGetProductQuantity();
  const { addProduct } = useAddProduct();
  const { updateProduct } = useUpdateProduct();
  return (product: Product, quantity: number) => {
    const { productId } = product;
    return getProductQuantity(productId) > 0
      ? updateProduct({ productId, quantity })
      : addProduct({ product, quantity });
  };
}
