import * as AppleAuthentication from 'expo-apple-authentication';

export interface AppleCredential {
  /** Who she is to Apple, the same each time. */
  user: string;
  identityToken: string | null;
  /** Apple tells it at the first sign-in only. */
  fullName: { givenName: string | null; familyName: string | null } | null;
}

export interface AppleSignInAdapter {
  isAvailable(): Promise<boolean>;
  /** Asks for her name and e-mail address. Nothing when she closes the sheet. */
  signIn(): Promise<AppleCredential | null>;
}

const { FULL_NAME, EMAIL } = AppleAuthentication.AppleAuthenticationScope;
const CANCELLED = ['ERR_CANCELED', 'ERR_REQUEST_CANCELED'];

export const appleSignIn: AppleSignInAdapter = {
  isAvailable: () => AppleAuthentication.isAvailableAsync(),
  async signIn() {
    try {
      const { user, identityToken, fullName } = await AppleAuthentication.signInAsync({ requestedScopes: [FULL_NAME, EMAIL] });
      return {
        user,
        identityToken,
        fullName: fullName && { givenName: fullName.givenName, familyName: fullName.familyName },
      };
    } catch (error) {
      if (CANCELLED.includes((error as { code?: string }).code ?? '')) return null;
      throw error;
    }
  },
};
