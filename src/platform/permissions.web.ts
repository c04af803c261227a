import type { Permissions } from './permissions';

/** Whoever chooses a file in a browser permits its use by that: there is nothing to ask and no page of settings. */
export const permissions: Permissions = {
  check: async () => 'granted',
  request: async () => 'granted',
  openSettings: async () => undefined,
};
