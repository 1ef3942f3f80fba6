import { useQuery, type QueryClient } from '@tanstack/react-query';
import type { CreditStatus, PropagaCreditRequest } from '@/domain/financing/creditStatus';
import { useFinancesRepository } from '@/ports/accessors';
import { named, writesOf, type ReadOptions } from './operations';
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

/** What was known of the shop's credit no longer holds: every reader loads it afresh, also one that never goes. */
export function forgetCreditStanding(queryClient: QueryClient) {
  void queryClient.resetQueries({ queryKey: ['credit-status'] });
  void queryClient.resetQueries({ queryKey: ['get-amount-client'] });
  void queryClient.invalidateQueries({ queryKey: ['shopkeeper-has-approved-credits'] });
}

/** The shop's credit may have changed: what was known of it shows until the answer has come. */
export function readCreditStandingAgain(queryClient: QueryClient) {
  for (const name of ['credit-status', 'get-amount-client', 'shopkeeper-has-approved-credits'])
    void queryClient.invalidateQueries({ queryKey: [name] });
}

export function useGetCreditLimit() {
  const { financesRepository } = useFinancesRepository();
  return useQuery({ queryKey: ['credit-limit'], queryFn: () => financesRepository.getCreditLimit() });
}

const write = writesOf(() => useFinancesRepository().financesRepository);

export const useRequestCreditPropaga = write('requestCreditPropaga', (finances, body: PropagaCreditRequest) =>
  finances.requestCreditPropaga(body),
);
