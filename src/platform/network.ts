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

/** As the phone told last. Until then an app may have started offline, and its first connection counts. */
let isOnline = false;

export const network: NetworkAdapter = {
  onReconnect(listener) {
    let wasOnline = isOnline;
    const subscription = addNetworkStateListener(({ isConnected = false }) => {
      if (isConnected && !wasOnline) listener();
      wasOnline = isOnline = isConnected;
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
