import { addNetworkStateListener } from 'expo-network';

export interface NetworkAdapter {
  /** Tells when a lost connection is back. */
  onReconnect(listener: () => void): () => void;
}

export const network: NetworkAdapter = {
  onReconnect(listener) {
    let wasConnected = true;
    const subscription = addNetworkStateListener(({ isConnected }) => {
      if (isConnected && !wasConnected) listener();
      wasConnected = isConnected ?? false;
    });
    return () => subscription.remove();
  },
};
