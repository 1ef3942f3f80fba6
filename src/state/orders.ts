import { useInfiniteQuery, useMutation, useQuery, useQueryClient, type InfiniteData } from '@tanstack/react-query';
import type { BillingReason, FiscalRegime } from '@/domain/billing';
import type { OrderExperienceReviewBody } from '@/domain/marketplace/deliveryReview';
import type { Order, OrderListElement } from '@/domain/marketplace/Order';
import { useAfterSalesRepository, useOrdersRepository } from '@/ports/accessors';
import type { CreateOrderInput, OrdersListPage } from '@/ports/repositories/OrdersRepository';
import { named, run, withFields, writesOf, type PagedReadOptions, type ReadOptions } from './operations';

const noOrders = { orders: [] as OrderListElement[] };

const ordersOfAllPages = ({ pages }: InfiniteData<OrdersListPage>): typeof noOrders => ({
  orders: pages.flatMap(({ orders }) => orders),
});

/** The shop's orders, the newest first. Each visit reads them anew, and nothing but an empty page tells their end. */
export function useFetchOrdersList(numberOfItems: number, options?: PagedReadOptions) {
  const { ordersRepository } = useOrdersRepository();
  // eslint-disable-next-line @tanstack/query/exhaustive-deps -- each visit reads the list anew
  const read = useInfiniteQuery({
    queryKey: ['useFetchOrdersList'],
    queryFn: ({ pageParam: offset }) => ordersRepository.fetchOrders({ offset, numberOfItems }),
    initialPageParam: 0,
    getNextPageParam: ({ skip }) => skip + numberOfItems,
    select: ordersOfAllPages,
    retry: false,
    gcTime: 0,
    ...options,
  });
  return withFields(read, noOrders);
}

export function useFetchOrder(orderId: string, options?: ReadOptions<Order>) {
  const { ordersRepository } = useOrdersRepository();
  return named(
    'order',
    useQuery({ queryKey: ['fetchOrder', orderId], queryFn: () => ordersRepository.fetchOrder(orderId), ...options }),
  );
}

const LAST_UNREVIEWED_ORDER = ['lastUnreviewedOrder'];

/** Null when there is no delivery to rate. */
export function useFetchLastUnreviewedOrder() {
  const { ordersRepository } = useOrdersRepository();
  return named(
    'lastUnreviewedOrder',
    useQuery({ queryKey: LAST_UNREVIEWED_ORDER, queryFn: () => ordersRepository.fetchLastUnreviewedOrder() }),
  );
}

export function useSaveOrderExperienceReview() {
  const { afterSalesRepository } = useAfterSalesRepository();
  const queryClient = useQueryClient();
  return run(
    'saveOrderExperienceReview',
    useMutation({
      mutationKey: ['saveOrderReviewExperience'],
      mutationFn: (review: OrderExperienceReviewBody) => afterSalesRepository.saveOrderExperienceReview(review),
      onSettled: () => void queryClient.invalidateQueries({ queryKey: LAST_UNREVIEWED_ORDER }),
    }),
  );
}

/** Sends the word that the courier asks for, each time that it is enabled or read again. */
export function useResendDeliveryWord(orderId: string, options?: ReadOptions<unknown>) {
  const { ordersRepository } = useOrdersRepository();
  // eslint-disable-next-line @tanstack/query/exhaustive-deps -- a command: its answer is shown nowhere
  return useQuery({
    queryKey: ['resendDeliveryWord'],
    queryFn: () => ordersRepository.resendDeliveryWord(orderId),
    retry: false,
    ...options,
  });
}

export function useFiscalRegime(options?: ReadOptions<{ regimes: FiscalRegime[] }>) {
  const { ordersRepository } = useOrdersRepository();
  return named(
    'fetchFiscalRegimes',
    useQuery({ queryKey: ['fetchFiscalRegime'], queryFn: () => ordersRepository.fetchFiscalRegime(), ...options }),
  );
}

export function useBillingReasons(options?: ReadOptions<{ reasons: BillingReason[] }>) {
  const { ordersRepository } = useOrdersRepository();
  return named(
    'fetchBillingReasons',
    useQuery({ queryKey: ['fetchBillingReasons'], queryFn: () => ordersRepository.fetchBillingReasons(), ...options }),
  );
}

const write = writesOf(() => useOrdersRepository().ordersRepository);

/** The newest orders as the service has them now, past the cache. */
export const useReadNewestOrders = write(
  'readNewestOrders',
  async (orders, numberOfItems: number) => (await orders.fetchOrders({ offset: 0, numberOfItems })).orders,
);
export const useCreateOrder = write('createOrder', (orders, order: CreateOrderInput) => orders.createOrder(order), [
  'createOrder',
]);
export const useCreateOrderPropaga = write(
  'createOrderPropaga',
  (orders, order: CreateOrderInput) => orders.createPropagaOrder(order),
  ['createOrderPropaga'],
);
export const useConfirmShoppingOrder = write(
  'confirmShoppingOrder',
  (orders, confirmation: { orderId: string; accessCode: string }) => orders.confirmShoppingOrder(confirmation),
  ['confirmShoppingOrder'],
);
export const useResendConfirmationShoppingOrder = write(
  'resendConfirmationShoppingOrder',
  (orders, orderId: string) => orders.resendConfirmationShoppingOrder(orderId),
  ['resendConfirmShoppingOrder'],
);
export const useCancelOrder = write('cancelOrder', (orders, orderId: string) => orders.cancelOrder(orderId), [
  'cancelOrder',
]);
export const useUpdateOrder = write(
  'updateOrder',
  (orders, change: { orderId: string; withBill?: boolean }) => orders.updateOrder(change),
  ['updateOrder'],
);
