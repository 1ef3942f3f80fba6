import type { ReactNode } from 'react';
import type { UserInformation } from '@/domain/session/UserInformation';
import { RootFlowName } from '@/navigation/routes';
import { useGetUserInformation } from '@/state/session';
import { Loader } from '../../loading/Loader';
import { ReadFailure } from '../../screens/ReadFailure';

interface WithUserProps {
  /** Stands above the wait. */
  header?: ReactNode;
  children: (user: UserInformation) => ReactNode;
}

/** A form takes its starting values once, so it waits for the user's record. */
export function WithUser({ header, children }: WithUserProps) {
  const { userInformation, error, isFetching, refetch } = useGetUserInformation();
  if (userInformation) return children(userInformation);
  return (
    <>
      {header}
      {error && !isFetching ? (
        <ReadFailure error={error} screen={RootFlowName.MY_ACCOUNT} onRetry={refetch} />
      ) : (
        <Loader />
      )}
    </>
  );
}
