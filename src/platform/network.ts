import { getCarrierNameAsync } from 'expo-cellular';
import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export interface NetworkState {
  /** As the phone names it, such as "WIFI". */
  type?: string;
  isConnected?: boolean;
  /** Beyond the router. */
  isReachable?: boolean;
  /** The mobile network she pays for. */
  carrier: string | null;
}

export interface NetworkAdapter {
  /** Tells when a lost connection is back. */
  onReconnect(listener: () => void): () => void;
  read(): Promise<NetworkState>;
}

export const network: NetworkAdapter = {
  onReconnect(listener) {
    // The phone tells changes only: an app that started offline hears of its first connection here.
    let wasConnected = false;
    const subscription = addNetworkStateListener(({ isConnected }) => {
      if (isConnected && !wasConnected) listener();
      wasConnected = isConnected ?? false;
    });
    return () => subscription.remove();
  },
  async read() {
    const [{ type, isConnected, isInternetReachable }, carrier] = await Promise.all([
      getNetworkStateAsync(),
      getCarrierNameAsync().catch(() => null),
    ]);
    return { type, isConnected, isReachable: isInternetReachable, carrier };
  },
};
