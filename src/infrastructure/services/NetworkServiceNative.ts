import NetInfo from '@react-native-community/netinfo';
import type { NetworkService, NetworkState } from '../../ports/outside';

export class NetworkServiceNative implements NetworkService {
  addNetworkEventListener(listener: (state: NetworkState) => void) {
    return NetInfo.addEventListener(({ isConnected, type }) => listener({ isConnected: isConnected ?? false, type }));
  }
}
