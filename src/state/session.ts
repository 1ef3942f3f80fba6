import { useIsMutating, useMutation, useQuery, type UseMutationOptions } from '@tanstack/react-query';
import { useState } from 'react';
import { NoCompanyRegisteredError } from '@/domain/errors';
import type { AccessCodeCheck, AccessCodeRequest } from '@/domain/session/accessCode';
import type { AddressDTO, PersonalInformationChange } from '@/domain/session/account';
import type { FiscalDataWithEmail } from '@/domain/session/accessTokenClaims';
import { UserInformation } from '@/domain/session/UserInformation';
import type { Auth } from '@/ports/Auth';
import { useAuth } from '@/ports/accessors';
import { useReportFailure } from './errorBus';
import { named, ofLaunch, run, writesOf, type ReadOptions } from './operations';
import { useOnceSignedIn } from './role';

export const USER_INFORMATION_KEY = ['userInformation'];

export function useGetUserInformation(options?: ReadOptions<UserInformation>) {
  const { auth } = useAuth();
  return named(
    'userInformation',
    useQuery({ queryKey: USER_INFORMATION_KEY, queryFn: () => auth.me(), ...useOnceSignedIn(options) }),
  );
}

/** Turns true once the shop is validated, and stays so. */
export function useIsShopValidated() {
  const isValidated = UserInformation.isValidated(useGetUserInformation(ofLaunch).userInformation);
  const [wasValidated, setWasValidated] = useState(isValidated);
  if (isValidated && !wasValidated) setWasValidated(true);
  return isValidated || wasValidated;
}

/** Reports the failure of a read that needs a shop, unless the account turns out to have none yet. */
export function useReportFailureOfShop(failure: unknown, screen: string) {
  const { isFetching, error } = useGetUserInformation({ enabled: false });
  useReportFailure(!isFetching && !(error instanceof NoCompanyRegisteredError) && failure, screen);
}

export function useGetPresignedUrlImageProfile() {
  const { auth } = useAuth();
  return named(
    'presignedUrlImageProfile',
    useQuery({
      queryKey: ['presignedUrlImageProfile'],
      queryFn: () => auth.getPresignedUrlImageProfile(),
      ...useOnceSignedIn<{ presignedUrl: string }>(),
    }),
  );
}

export function useGetDecodedFiscalDataWithEmail() {
  const { auth } = useAuth();
  return named(
    'fiscalDataWithEmail',
    useQuery<FiscalDataWithEmail | null>({
      queryKey: ['getDecodedFiscalDataWithEmail'],
      queryFn: async () => (await auth.getDecodedFiscalDataWithEmail()) ?? null,
    }),
  );
}

export function useUserLocationId(options?: ReadOptions<string>) {
  const { auth } = useAuth();
  return named(
    'userLocationId',
    useQuery({ queryKey: ['getDecodedLocationId'], queryFn: () => auth.getDecodedLocationId(), ...options }),
  );
}

export function useUserId() {
  const { auth } = useAuth();
  const { data: userId } = useQuery({
    queryKey: ['getUserId'],
    queryFn: () => auth.getUserId(),
    ...useOnceSignedIn<string>(),
  });
  return { userId };
}

const PROFILE_KEY = ['updatePersonalInformation'];

/** Until the change is over, an edit would start from the former record and be lost with it. */
export const useIsSavingPersonalInformation = () => useIsMutating({ mutationKey: PROFILE_KEY }) > 0;

const write = writesOf(() => useAuth().auth);

export const useUpdatePersonalInformation = write(
  'updatePersonalInformation',
  (auth, change: PersonalInformationChange) => auth.updatePersonalInformation(change),
  PROFILE_KEY,
);

export const useAuthRequestAccessCode = write('requestAccessCode', (auth, request: AccessCodeRequest) =>
  auth.requestAccessCode(request),
);
export const useAuthVerifyAccess = write('verifyAccess', (auth, check: AccessCodeCheck) => auth.verifyAccess(check));
export const useAuthLogin = write('login', (auth, request: { phoneNumber: string }) => auth.login(request));
export const useAuthRegisterUser = write('registerUser', (auth) => auth.register());
export const useAuthLogout = write('logout', (auth) => auth.logout());
export const useRefreshToken = write('refreshToken', (auth) => auth.refreshTokenPair());
export const useCheckAccountVerified = write('checkAccount', (auth) => auth.checkAccount());
export const useAuthEmailVerified = write('emailVerified', (auth) => auth.emailVerified());
export const useResendEmail = write('resendEmail', (auth, email: string) => auth.resendEmail(email));
export const useFetchNetsuiteExternalIdInfo = write('fetchNetsuiteExternalIdInfo', (auth, clientNumber: string) =>
  auth.fetchNetsuiteExternalIdInfo(clientNumber),
);
export const useVerifyCoverage = write('verifyCoverage', (auth, zipCode: string) => auth.verifyCoverage(zipCode));
export const useDisableUserAccount = write('disableUserAccount', (auth) => auth.disableUserAccount(), [
  'disableUserAccount',
]);
export const useReactivateUserAccount = write(
  'reactivateUserAccount',
  (auth, phoneNumber: string) => auth.reactivateUserAccount(phoneNumber),
  ['reactivateUserAccount'],
);

/** One photo after another, so that the newest is stored last. */
export function useUpdateProfileImage() {
  const { auth } = useAuth();
  return run(
    'updateProfileImage',
    useMutation({
      scope: { id: 'updateProfileImage' },
      mutationFn: (image: Parameters<Auth['updateProfileImage']>[0]) => auth.updateProfileImage(image),
    }),
  );
}

export function useHasValidTokenPair() {
  const { auth } = useAuth();
  const { mutateAsync } = useMutation({
    mutationKey: ['hasValidTokenPair'],
    mutationFn: () => auth.hasValidTokenPair(),
  });
  return { hasValidTokenPair: mutateAsync };
}

/** Done when the access token carries the new address. */
export function useUpdateShopAddress(options?: UseMutationOptions<{ status?: string }, Error, AddressDTO>) {
  const { auth } = useAuth();
  return useMutation({
    mutationKey: ['useUpdateShopAddress'],
    ...options,
    mutationFn: async (address) => {
      const answer = await auth.updateShopAddress(address);
      await auth.refreshAccessToken();
      return answer;
    },
  });
}
