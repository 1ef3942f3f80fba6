import { useQuery } from '@tanstack/react-query';
import type { AmountClient, TransactionSimulation, TransactionSimulationRequest } from '@/domain/financing/propaga';
import { usePropagaRepository } from '@/ports/accessors';
import { named, type ReadOptions } from './operations';

/** The shop's standing with the lender, by its client number. */
export function useGetAmountClient(netsuiteId: string, options?: ReadOptions<AmountClient>) {
  const { propagaInterfaceRepository } = usePropagaRepository();
  return useQuery({
    queryKey: ['get-amount-client', netsuiteId],
    queryFn: () => propagaInterfaceRepository.getAmountClient(netsuiteId),
    ...options,
  });
}

/** What an order of so many pesos would cost on credit. */
export function useFetchTransactionSimulation(
  request: TransactionSimulationRequest,
  options?: ReadOptions<TransactionSimulation>,
) {
  const { propagaInterfaceRepository } = usePropagaRepository();
  return named(
    'transactionSimulation',
    useQuery({
      queryKey: ['get-transaction-simulation', request],
      queryFn: () => propagaInterfaceRepository.getTransactionSimulation(request),
      ...options,
    }),
  );
}
