import { skipToken, useQuery } from '@tanstack/react-query';
import { InvalidCouponRuleError } from '@/domain/errors';
import { Basket } from '@/domain/marketplace/Basket';
import type { Coupon } from '@/domain/marketplace/Coupon';
import { useCouponsRepository } from '@/ports/accessors';
import type { CouponsOrderUsage } from '@/ports/repositories/CouponsRepository';
import { named, writesOf } from './operations';

export function useFetchUserAvailableCoupons() {
  const { couponsRepository } = useCouponsRepository();
  return named(
    'coupons',
    useQuery({
      queryKey: ['useFetchUserAvailableCoupons'],
      queryFn: () => couponsRepository.fetchUserAvailableCoupons(),
      retry: false,
    }),
  );
}

/** What an order costs with a coupon, asked once for each content of its basket. A refusal is an error. */
export function useOrderWithCoupon(coupon?: Coupon, order?: Omit<CouponsOrderUsage, 'coupons'>) {
  const { couponsRepository } = useCouponsRepository();
  // eslint-disable-next-line @tanstack/query/exhaustive-deps -- the coupon's id stands for it
  return useQuery({
    queryKey: ['orderWithCoupon', coupon?.couponId, order?.deliveryCost, order && Basket.getContent(order.basket)],
    queryFn:
      coupon && order
        ? async () => {
            const { results } = await couponsRepository.fetchCouponsOrderUsageSummary({ ...order, coupons: [coupon] });
            if (results.length !== 1 || results[0]!.failReason) throw new InvalidCouponRuleError();
            return results[0]!;
          }
        : skipToken,
    staleTime: Infinity,
  });
}

const write = writesOf(() => useCouponsRepository().couponsRepository);

export const useFetchCouponByMask = write(
  'fetchCouponByMask',
  (coupons, couponMask: string) => coupons.fetchCouponByMask(couponMask),
  ['fetchCouponByMask'],
);
export const useFetchCouponsOrderUsageSummary = write(
  'fetchCouponsOrderUsageSummary',
  (coupons, order: CouponsOrderUsage) => coupons.fetchCouponsOrderUsageSummary(order),
);
