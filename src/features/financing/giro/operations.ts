import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type {
  GiroOnboarding,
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
  // eslint-disable-next-line @tanstack/query/exhaustive-deps -- signing out empties the cache
  return useQuery({
    queryKey: [GiroQueryKeys.GET_GIRO_PERSONAL_INFORMATION],
    queryFn: () => giroInterfaceRepository.getGiroPersonalInformation(netsuiteId),
    ...options,
  });
}

/** Makes a save's body when its turn has come, from the record as the saves before it left it. */
export type GiroEdit = (stored?: GiroOnboarding) => GiroOnboardingChange;

export function useUpdateGiroPersonalInformation() {
  const { giroInterfaceRepository } = useGiroRepository();
  const queryClient = useQueryClient();
  const queryKey = [GiroQueryKeys.GET_GIRO_PERSONAL_INFORMATION];
  const mutationKey = [GiroQueryKeys.UPDATE_GIRO_PERSONAL_INFORMATION];

  async function save(change: GiroOnboardingChange | GiroEdit) {
    const stored = queryClient.getQueryData<GiroPersonalInformation>(queryKey)?.onboarding;
    const body = typeof change === 'function' ? change(stored) : change;
    const answer = await giroInterfaceRepository.updateGiroPersonalInformation(body);
    // The end of a session forgets its saves: a late answer must not leave this applicant to the next shop.
    if (queryClient.isMutating({ mutationKey })) {
      // A read that began before may bring back the older record, and the next page would save that.
      void queryClient.cancelQueries({ queryKey });
      queryClient.setQueryData(queryKey, { onboarding: { ...body } });
    }
    return answer;
  }

  // One after another: each carries the whole applicant, and a slow one would undo those that overtook it.
  const scope = { id: GiroQueryKeys.UPDATE_GIRO_PERSONAL_INFORMATION };
  return run('updateGiroPersonalInformation', useMutation({ mutationKey, scope, mutationFn: save }));
}

const write = writesOf(() => useGiroRepository().giroInterfaceRepository);

export const useCreateGiroEnrollment = write('createGiroEnrollment', (giro) => giro.createGiroEnrollment());

export const useGiroOtpRequest = write('postGiroOtpRequest', (giro, request: GiroOtpRequest) =>
  giro.postGiroOtpRequest(request),
);

export const useGiroOtpVerify = write('postGiroOtpVerify', (giro, check: GiroOtpVerification) =>
  giro.postGiroOtpVerify(check),
);
