import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';
import { getPlatform } from '@/platform/getPlatform';
import type { NetworkService, NetworkState } from '@/ports/outside';

export class NetworkServiceNative implements NetworkService {
  constructor() {
    // On iOS the library would ask a third party's server every minute, for an answer that nobody here reads.
    NetInfo.configure({ reachabilityShouldRun: () => false });
  }

  addNetworkEventListener(listener: (state: NetworkState) => void) {
    const { isAndroid, isIOS } = getPlatform();
    return NetInfo.addEventListener(({ isConnected, type }) => {
      // A phone may say so at a start, before it has looked. A browser says so once it is offline.
      if (type === NetInfoStateType.unknown && (isAndroid || isIOS)) return;
      listener({ isConnected: Boolean(isConnected), type });
    });
  }
}
