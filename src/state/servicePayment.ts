import { useQuery, type QueryClient } from '@tanstack/react-query';
import type { ServicePaymentFlow } from '@/domain/services/account';
import { useServicePaymentRepository } from '@/ports/accessors';
import { named, type ReadOptions } from './operations';
import { useOnceSignedIn } from './role';

const KEY = ['fetchServicePaymentFlow'];

/** How far the shop is in activating its service account. */
export function useGetServicePaymentFlow(options?: ReadOptions<ServicePaymentFlow>) {
  const { servicePaymentRepository } = useServicePaymentRepository();
  return named(
    'servicePaymentFlow',
    useQuery({
      queryKey: KEY,
      queryFn: () => servicePaymentRepository.fetchServicePaymentFlow(),
      ...useOnceSignedIn(options),
    }),
  );
}

/** What shows the account's state follows when it has changed. */
export const readServicePaymentFlowAgain = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({ queryKey: KEY });
