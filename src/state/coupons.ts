import { useQuery } from '@tanstack/react-query';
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
