import { useEffect, useEffectEvent, useState } from 'react';
import type { Location } from '@/domain/location';
import { BLUETOOTH_STATES, type BluetoothState } from '@/platform/bluetoothAdapter';
import { readerNeeds } from '@/platform/cardReader/readerNeeds';
import { useNetworkService } from '@/ports/accessors';

export function useBluetoothStatus() {
  const [state, setState] = useState<BluetoothState>(BLUETOOTH_STATES.Unknown);
  useEffect(() => readerNeeds().bluetooth.onState(setState), []);
  return state;
}

/** Milliseconds. */
const PROBE = { timeOut: 10_000, maxAge: 10_000 };

/** The phone's position: asked for at first, and again whenever the connection is lost. */
export function useGPSStatus({ onErrorCallback }: { onErrorCallback?: (message: string) => void } = {}) {
  const { networkService } = useNetworkService();
  const [probe, setProbe] = useState({ positionGPSStatus: null as Location | null, isErrorLocation: false });

  const refetchLocation = () =>
    readerNeeds()
      .currentPosition(PROBE)
      .then(
        (position) => {
          setProbe({ positionGPSStatus: position, isErrorLocation: false });
          return true;
        },
        ({ message }: Error) => {
          console.log('Error getting location in useGPSStatus', message);
          setProbe({ positionGPSStatus: null, isErrorLocation: true });
          onErrorCallback?.(message);
          return false;
        },
      );

  const ask = useEffectEvent(() => void refetchLocation());
  useEffect(() => {
    ask();
    return networkService.addNetworkEventListener(({ isConnected }) => {
      if (!isConnected) ask();
    });
  }, [networkService]);

  return { ...probe, refetchLocation };
}
