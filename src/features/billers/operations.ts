import { useQuery } from '@tanstack/react-query';
import type { BillerElement, BillerInfo } from '@/domain/sales/billers';
import type { BillerCategoryType, UtilitySubcategoryType } from '@/domain/sales/vocabulary';
import { useBillersRepository } from '@/ports/accessors';
import type { BillersRepository } from '@/ports/repositories/BillersRepository';
import { named, type ReadOptions } from '@/state/operations';

const NO_SUBCATEGORIES: UtilitySubcategoryType[] = [];
const NO_BILLERS: BillerElement[] = [];

export function useBillersRepositorySubcategories() {
  const { billersRepository } = useBillersRepository();
  const read = useQuery({
    queryKey: ['serviceSubcategories'],
    queryFn: () => billersRepository.fetchUtilitiesSubcategories(),
  });
  return named('utilitySubcategories', read, NO_SUBCATEGORIES);
}

export function useBillersRepositoryBillers(category: BillerCategoryType, subcategory?: UtilitySubcategoryType) {
  const { billersRepository } = useBillersRepository();
  const read = useQuery({
    queryKey: [`billers-${category}-${subcategory ?? ''}`],
    queryFn: () => billersRepository.fetchBillers(category, subcategory),
  });
  return named('billers', read, NO_BILLERS);
}

export const billerRead = (billersRepository: BillersRepository, billerId: string) => ({
  queryKey: ['billerDetails', billerId],
  queryFn: () => billersRepository.fetchBiller(billerId),
});

export function useBillersRepositoryBiller(billerId: string, options?: ReadOptions<BillerInfo>) {
  const { billersRepository } = useBillersRepository();
  return named('billerDetails', useQuery({ ...billerRead(billersRepository, billerId), ...options }));
}

export function useBillersRepositoryAllBillers(options?: ReadOptions<BillerElement[]>) {
  const { billersRepository } = useBillersRepository();
  const read = useQuery({ queryKey: ['billers'], queryFn: () => billersRepository.fetchAllBillers(), ...options });
  return named('billers', read, NO_BILLERS);
}

export function useFetchBillAmount(
  clientIdentifier: string,
  billerId: string,
  variantId: string,
  options?: ReadOptions<number>,
) {
  const { billersRepository } = useBillersRepository();
  const read = useQuery({
    queryKey: ['billAmount', billerId, variantId, clientIdentifier],
    queryFn: () => billersRepository.fetchBillAmount({ clientIdentifier, billerId, variantId }),
    ...options,
  });
  return named('billAmount', read);
}

export const useGetBillersCategories = () => useBillersRepository().billersRepository.getBillerCategories();
