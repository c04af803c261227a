import { addNetworkStateListener } from 'expo-network';

export interface NetworkAdapter {
  /** Tells when a lost connection is back. */
  onReconnect(listener: () => void): () => void;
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
};
