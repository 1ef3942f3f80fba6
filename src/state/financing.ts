import { useQuery } from '@tanstack/react-query';
import type { CreditStatus } from '@/domain/financing/creditStatus';
import { useFinancesRepository } from '@/ports/accessors';
import { named, type ReadOptions } from './operations';
import { useOnceSignedIn } from './role';

/** Whether the shop keeper has a credit to follow. */
export function useGetShopkeeperHasApprovedCredits(options?: ReadOptions<boolean>) {
  const { financesRepository } = useFinancesRepository();
  return named(
    'shopkeeperHasApprovedCredits',
    useQuery({
      queryKey: ['shopkeeper-has-approved-credits'],
      queryFn: async () => (await financesRepository.getShopkeeperHasApprovedCredits()).miCreditOption,
      ...useOnceSignedIn(options),
    }),
  );
}

/** Whether a lender offers a credit. */
export function useCheckCreditStatus(options?: ReadOptions<CreditStatus>) {
  const { financesRepository } = useFinancesRepository();
  return useQuery({
    queryKey: ['credit-status'],
    queryFn: () => financesRepository.checkCreditStatus(),
    ...useOnceSignedIn(options),
    retry: false,
  });
}
