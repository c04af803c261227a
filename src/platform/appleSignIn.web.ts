import type { AppleSignInAdapter } from './appleSignIn';

/** Belongs to iOS; a browser counts as Android. */
export const appleSignIn: AppleSignInAdapter = {
  isAvailable: async () => false,
  signIn: async () => null,
};
