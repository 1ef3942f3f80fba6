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
      queryFn: async () => (await financesRepository.getShopkeeperHasApprovedCredits())?.miCreditOption ?? false,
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

/** Under which the lenders' offers are held. */
const OFFERS = [['credit-status'], ['get-amount-client']];
const HAS_CREDIT = ['shopkeeper-has-approved-credits'];

/** An application has been decided: the former offer vanishes at once, also from a home that lies below. */
export function forgetCreditStanding(queryClient: QueryClient) {
  for (const queryKey of OFFERS) void queryClient.resetQueries({ queryKey });
  void queryClient.invalidateQueries({ queryKey: HAS_CREDIT });
}

/** An application may have been decided: what was known shows until the answer has come. */
export function readCreditStandingAgain(queryClient: QueryClient) {
  for (const queryKey of [...OFFERS, HAS_CREDIT]) void queryClient.invalidateQueries({ queryKey });
}

export function useGetCreditLimit() {
  const { financesRepository } = useFinancesRepository();
  return useQuery({ queryKey: ['credit-limit'], queryFn: () => financesRepository.getCreditLimit() });
}

const write = writesOf(() => useFinancesRepository().financesRepository);

export const useRequestCreditPropaga = write('requestCreditPropaga', (finances, body: PropagaCreditRequest) =>
  finances.requestCreditPropaga(body),
);
