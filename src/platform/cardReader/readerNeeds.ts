import { DEFAULT_LOCATION } from '@/config/constants';
import { bluetooth } from '../bluetooth';
import { steadyAdapter, type BluetoothAdapter } from '../bluetoothAdapter';
import { currentPosition } from '../currentPosition';
import type { RuntimePermissions } from '../permissionNames';
import { permissions } from '../permissions';
import { usesStandIn } from './usesStandIn';

interface ReaderNeeds {
  bluetooth: BluetoothAdapter;
  permissions: RuntimePermissions;
  currentPosition: typeof currentPosition;
}

/** What the card reader needs of the phone. Its stand-in needs nothing, so with it all is given. */
export const readerNeeds = (): ReaderNeeds =>
  usesStandIn()
    ? {
        bluetooth: steadyAdapter('PoweredOn'),
        permissions: { check: async () => 'granted', request: async () => 'granted' },
        currentPosition: async () => DEFAULT_LOCATION,
      }
    : { bluetooth, permissions, currentPosition };
