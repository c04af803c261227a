import type { NetworkAdapter } from './network';

export const network: NetworkAdapter = {
  onReconnect(listener) {
    window.addEventListener('online', listener);
    return () => window.removeEventListener('online', listener);
  },
};
