import type { NetworkAdapter } from './network';

export const network: NetworkAdapter = {
  onReconnect(listener) {
    window.addEventListener('online', listener);
    return () => window.removeEventListener('online', listener);
  },
  async read() {
    const { connection, onLine } = navigator as Navigator & { connection?: { type?: string; effectiveType?: string } };
    const type = connection?.type ?? connection?.effectiveType;
    return { type, isConnected: onLine, isReachable: onLine, carrier: null };
  },
};
