import type { QueryClient } from '@tanstack/react-query';
import { createContext, useCallback, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

interface Network {
  isConnected: boolean;
  /** A request found the connection missing. The phone may never tell when it is back, so the user can try. */
  canRetry: boolean;
}

type UpdateConnection = (isConnected: boolean, options?: { canRetry: boolean }) => void;

const NetworkContext = createContext<Network | undefined>(undefined);
const NetworkUpdaterContext = createContext<UpdateConnection | undefined>(undefined);

/** Whether the phone is online. When it comes back, what is on screen and out of date is read again. */
export function NetworkProvider({ client, children }: { client: QueryClient; children: ReactNode }) {
  const [isConnected, setIsConnected] = useState(true);
  const [canRetry, setCanRetry] = useState(false);
  const network = useMemo(() => ({ isConnected, canRetry }), [isConnected, canRetry]);
  const updateConnection = useCallback<UpdateConnection>((isNowConnected, options) => {
    setIsConnected(isNowConnected);
    setCanRetry((could) => !isNowConnected && (options?.canRetry ?? could));
  }, []);

  useEffect(() => {
    if (isConnected) void client.refetchQueries({ type: 'active', stale: true });
  }, [client, isConnected]);

  return (
    <NetworkUpdaterContext value={updateConnection}>
      <NetworkContext value={network}>{children}</NetworkContext>
    </NetworkUpdaterContext>
  );
}

export function useNetworkContext() {
  const network = useContext(NetworkContext);
  const updateConnection = useContext(NetworkUpdaterContext);
  if (!network || !updateConnection) throw new Error('useNetworkContext must be used within a NetworkContext');
  return { ...network, updateConnection };
}
