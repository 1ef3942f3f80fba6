import NetInfo from '@react-native-community/netinfo';
import type { NetworkService, NetworkState } from '@/ports/outside';

export class NetworkServiceNative implements NetworkService {
  constructor() {
    // On iOS the library would ask a third party's server every minute, for an answer that nobody here reads.
    NetInfo.configure({ reachabilityShouldRun: () => false });
  }

  addNetworkEventListener(listener: (state: NetworkState) => void) {
    return NetInfo.addEventListener(({ isConnected, type }) => listener({ isConnected: isConnected ?? false, type }));
  }
}
