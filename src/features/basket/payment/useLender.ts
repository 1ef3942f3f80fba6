import type { Cents } from '@/domain/money';
import { useFetchTransactionSimulation, useGetAmountClient } from '@/state/propaga';
import { useGetUserInformation } from '@/state/session';

/** What the lender says to an order. It is not asked twice: a silent one would hold up those who pay in cash. */
export function useLender(
  total: Cents,
  whenToAsk: { enabled: boolean } | { refetchOnMount: false; retryOnMount: false },
) {
  const { userInformation } = useGetUserInformation();
  const options = { retry: false, ...whenToAsk };
  const client = useGetAmountClient(userInformation?.shopNetsuiteId ?? '', options);
  const simulation = useFetchTransactionSimulation(
    { cornerStoreId: client.data?.cornerStoreId, totalAmount: total / 100 },
    options,
  );
  // A read that failed leaves its former answer behind.
  const creditLimitAvailable = client.isError ? undefined : client.data?.creditLimitAvailable;
  return {
    isAnswering: client.isFetching || simulation.isFetching,
    client: client.data && { ...client.data, creditLimitAvailable },
    simulation: simulation.isError ? undefined : simulation.transactionSimulation,
  };
}
