import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type {
  GiroOnboardingChange,
  GiroOtpRequest,
  GiroOtpVerification,
  GiroPersonalInformation,
} from '@/domain/financing/giro';
import { useGiroRepository } from '@/ports/accessors';
import { run, writesOf, type ReadOptions } from '@/state/operations';

export const GiroQueryKeys = {
  UPDATE_GIRO_PERSONAL_INFORMATION: 'UpdateGiroPersonalInformation',
  GET_GIRO_PERSONAL_INFORMATION: 'GetGiroPersonalInformation',
} as const;

/** The application as the lender keeps it. After a save it is what was sent, until the next read. */
export function useGetGiroPersonalInformation(netsuiteId: string, options?: ReadOptions<GiroPersonalInformation>) {
  const { giroInterfaceRepository } = useGiroRepository();
  return useQuery({
    queryKey: [GiroQueryKeys.GET_GIRO_PERSONAL_INFORMATION],
    queryFn: () => giroInterfaceRepository.getGiroPersonalInformation(netsuiteId),
    ...options,
  });
}

export function useUpdateGiroPersonalInformation() {
  const { giroInterfaceRepository } = useGiroRepository();
  const queryClient = useQueryClient();
  return run(
    'updateGiroPersonalInformation',
    useMutation({
      mutationKey: [GiroQueryKeys.UPDATE_GIRO_PERSONAL_INFORMATION],
      // One after another: each carries the whole page, and a slow one would undo those that overtook it.
      scope: { id: GiroQueryKeys.UPDATE_GIRO_PERSONAL_INFORMATION },
      mutationFn: (body: GiroOnboardingChange) => giroInterfaceRepository.updateGiroPersonalInformation(body),
      onSuccess: (_, body) =>
        void queryClient.setQueryData([GiroQueryKeys.GET_GIRO_PERSONAL_INFORMATION], { onboarding: { ...body } }),
    }),
  );
}

const write = writesOf(() => useGiroRepository().giroInterfaceRepository);

export const useCreateGiroEnrollment = write('createGiroEnrollment', (giro) => giro.createGiroEnrollment());

export const useGiroOtpRequest = write('postGiroOtpRequest', (giro, request: GiroOtpRequest) =>
  giro.postGiroOtpRequest(request),
);

export const useGiroOtpVerify = write('postGiroOtpVerify', (giro, check: GiroOtpVerification) =>
  giro.postGiroOtpVerify(check),
);
