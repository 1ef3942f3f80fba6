import { useQuery } from '@tanstack/react-query';
import type { PropagaCodeCheck, PropagaUserInformation, PropagaVerificationRequest } from '@/domain/financing/propaga';
import { usePropagaRepository } from '@/ports/accessors';
import { writesOf, type ReadOptions } from '@/state/operations';

/** The applicant as the lender knows him, by the shop's client number. */
export function useGetPropagaInformation(netsuiteId: string, options?: ReadOptions<PropagaUserInformation>) {
  const { propagaInterfaceRepository } = usePropagaRepository();
  return useQuery({
    queryKey: ['get-propaga-information', netsuiteId],
    queryFn: () => propagaInterfaceRepository.getPropagaInformationByNetsuiteId(netsuiteId),
    ...options,
  });
}

const write = writesOf(() => usePropagaRepository().propagaInterfaceRepository);

export const usePropagaVerificationOtp = write(
  'verificationOtpPropaga',
  (propaga, { body, propagaUserId }: { body: PropagaVerificationRequest; propagaUserId: string }) =>
    propaga.verificationPropagaOtp(body, propagaUserId),
);

export const useValidateCodeOtp = write('validateCodeOtp', (propaga, check: PropagaCodeCheck) =>
  propaga.validateCodeOtp(check),
);
