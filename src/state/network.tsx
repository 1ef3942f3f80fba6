import type { QueryClient } from '@tanstack/react-query';
import { createContext, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

const NetworkContext = createContext<boolean | undefined>(undefined);
const NetworkUpdaterContext = createContext<((isConnected: boolean) => void) | undefined>(undefined);

/** Whether the phone is online. When it comes back, what is on screen and out of date is read again. */
export function NetworkProvider({ client, children }: { client: QueryClient; children: ReactNode }) {
  const [isConnected, updateConnection] = useState(true);

  useEffect(() => {
    if (isConnected) void client.refetchQueries({ type: 'active', stale: true });
  }, [client, isConnected]);

  return (
    <NetworkUpdaterContext value={updateConnection}>
      <NetworkContext value={isConnected}>{children}</NetworkContext>
    </NetworkUpdaterContext>
  );
}

export function useNetworkContext() {
  const isConnected = useContext(NetworkContext);
  const updateConnection = useContext(NetworkUpdaterContext);
  if (isConnected === undefined || !updateConnection) {
    throw new Error('useNetworkContext must be used within a NetworkContext');
  }
  return useMemo(() => ({ isConnected, updateConnection }), [isConnected, updateConnection]);
}
