import { useQuery } from '@tanstack/react-query';
import type { ServicePaymentFlow } from '@/domain/services/account';
import { useServicePaymentRepository } from '@/ports/accessors';
import { named, type ReadOptions } from './operations';
import { useOnceSignedIn } from './role';

/** How far the shop is in activating its service account. */
export function useGetServicePaymentFlow(options?: ReadOptions<ServicePaymentFlow>) {
  const { servicePaymentRepository } = useServicePaymentRepository();
  return named(
    'servicePaymentFlow',
    useQuery({
      queryKey: ['fetchServicePaymentFlow'],
      queryFn: () => servicePaymentRepository.fetchServicePaymentFlow(),
      ...useOnceSignedIn(options),
    }),
  );
}
