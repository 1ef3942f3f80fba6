import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';
import type { NetworkService, NetworkState } from '@/ports/outside';

export class NetworkServiceNative implements NetworkService {
  constructor() {
    // On iOS the library would ask a third party's server every minute, for an answer that nobody here reads.
    NetInfo.configure({ reachabilityShouldRun: () => false });
  }

  addNetworkEventListener(listener: (state: NetworkState) => void) {
    return NetInfo.addEventListener(({ isConnected, type }) => {
      // Android may say so at a start, before it has looked.
      if (type !== NetInfoStateType.unknown) listener({ isConnected, type });
    });
  }
}
