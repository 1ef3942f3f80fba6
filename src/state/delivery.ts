import { useQuery } from '@tanstack/react-query';
import type { WeekDay } from '@/domain/weekDay';
import { useMarketplaceRepository, usePublicHolidaysRepository } from '@/ports/accessors';
import { named, writesOf, type ReadOptions } from './operations';

/** What a delivery costs, in whole cents. */
export function useFetchDeliveryAmount(options?: ReadOptions<number>) {
  const { marketplaceRepository } = useMarketplaceRepository();
  return named(
    'amount',
    useQuery({
      queryKey: ['fetchDeliveryAmount'],
      queryFn: () => marketplaceRepository.fetchDeliveryAmount(),
      ...options,
    }),
  );
}

/** The basket's total from which delivery is free, in whole cents. */
export function useFetchFreeDeliveryAmount(options?: ReadOptions<number>) {
  const { marketplaceRepository } = useMarketplaceRepository();
  return named(
    'amount',
    useQuery({
      queryKey: ['fetchFreeDeliveryAmount'],
      queryFn: () => marketplaceRepository.fetchFreeDeliveryAmount(),
      ...options,
    }),
  );
}

/** The delivery day of a shop that has none of its own. */
export function useFetchDeliveryDay(options?: ReadOptions<WeekDay>) {
  const { marketplaceRepository } = useMarketplaceRepository();
  return named(
    'day',
    useQuery({ queryKey: ['fetchDeliveryDay'], queryFn: () => marketplaceRepository.fetchDeliveryDay(), ...options }),
  );
}

/** The days without deliveries, asked for anew at each call. */
export const useFetchPublicHolidays = writesOf(() => usePublicHolidaysRepository().publicHolidaysRepository)(
  'fetchPublicHolidays',
  (holidays) => holidays.fetchPublicHolidays(),
  ['fetchPublicHolidays'],
);
