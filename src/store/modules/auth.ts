import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import * as apple from '../../api/auth/apple';
import { readAppleCredential, saveAppleCredential } from '../../api/auth/appleCredential';
import type { AuthResult } from '../../api/auth/authResult';
import { claimAccount } from '../../api/auth/claimAccount';
import * as email from '../../api/auth/email';
import * as google from '../../api/auth/google';
import { loginWithImpersonation } from '../../api/auth/impersonation';
import { loginWithMagicToken } from '../../api/auth/magicToken';
import { loginWithRefreshToken } from '../../api/auth/refreshToken';
import { deletePushNotificationToken } from '../../api/pushNotifications';
import { forgetQueries } from '../../api/queryClient';
import { type AuthTokens, registerSession } from '../../api/session';
import { adoptPlainTokens, readAccessToken, readRefreshToken, removeTokens, saveTokens } from '../../api/tokens';
import { I18n } from '../../localisation/I18n';
import type { AppleCredential } from '../../platform/appleSignIn';
import { googleSignIn } from '../../platform/googleSignIn';
import { flag, orNull, text } from '../../platform/schema';
import { captureException, logEvent } from '../../utils/analytics';
import { appCallbacks } from '../../utils/appCallbacks';
import { cancelAllScheduledNotifications } from '../../utils/localNotifications';
import { forgetMember } from '../../utils/memberIdentity';
import { resetPinCodeInKeychain } from '../../utils/pinCode';
import { readSavedStore, savedAs } from '../persistence';
import { appleCredential } from '../profileFields';
import { useInterfaceStore } from './interface';
import { useOnboardingStore } from './onboarding';
import { useProfileStore } from './userProfile';
import { useSettingsStore } from './userSettings';

type SignIn<Call extends (input: never) => Promise<AuthResult>> = (input: Parameters<Call>[0]) => Promise<AuthResult>;

export interface AuthState {
  /** A member is signed in. */
  connected: boolean;
  /** Apple tells a member's name once only: kept in secure storage for a later registration. */
  appleSignInCredentials: AppleCredential | null;
  /** Pictures that members uploaded are fetched with it. Kept in memory; the device keeps it in secure storage. */
  accessToken: string | null;
  refreshToken: string | null;

  loginWithEmail: SignIn<typeof email.loginWithEmail>;
  loginWithGoogle: SignIn<typeof google.loginWithGoogle>;
  loginWithApple: SignIn<typeof apple.loginWithApple>;
  loginWithMagicToken: SignIn<typeof loginWithMagicToken>;
  claimAccount: SignIn<typeof claimAccount>;
  registerWithEmail: SignIn<typeof email.registerWithEmail>;
  registerWithGoogle: SignIn<typeof google.registerWithGoogle>;
  registerWithApple: SignIn<typeof apple.registerWithApple>;
  loginWithRefreshToken: () => Promise<AuthTokens>;
  loginWithImpersonation: SignIn<typeof loginWithImpersonation>;
  logout: () => Promise<void>;
  /** Ends a session that can't be used, on this device only: no backend, no events. */
  dropSession: () => Promise<void>;
  setAppleSignInCredentials: (credentials: AppleCredential | null) => void;
  setAuthenticationTokens: (tokens: AuthTokens) => void;
}

const signedOut = { connected: false, accessToken: null, refreshToken: null };

/** The tokens live in secure storage; older versions kept them in the clear, in two places. */
async function readWithTokens(name: string) {
  const saved = await readSavedStore<Partial<AuthState>>(name);
  const { accessToken: plainAccess, refreshToken: plainRefresh, appleSignInCredentials: plainCredential, ...state } =
    saved?.state ?? {};
  await adoptPlainTokens();
  if (plainAccess && plainRefresh && !(await readAccessToken())) {
    await saveTokens({ accessToken: plainAccess, refreshToken: plainRefresh });
  }
  if (plainCredential) await saveAppleCredential(plainCredential);
  if (plainAccess || plainRefresh || plainCredential) await saving.storage.setItem(name, { ...saved, state });
  const [accessToken, refreshToken, appleSignInCredentials] = await Promise.all([
    readAccessToken(),
    readRefreshToken(),
    readAppleCredential(),
  ]);
  return {
    version: saved?.version ?? saving.version,
    state: { ...state, accessToken, refreshToken, appleSignInCredentials },
  };
}

const saving = savedAs<AuthState>({
  name: 'authStorage',
  version: 2,
  fields: { connected: flag, accessToken: orNull(text), refreshToken: orNull(text), appleSignInCredentials: orNull(appleCredential) },
  read: readWithTokens,
  partialize: ({ connected }) => ({ connected }),
});

export const useAuthStore = create<AuthState>()(
  persist((set, get) => {
    async function storeTokens(tokens: AuthTokens): Promise<void> {
      await saveTokens(tokens);
      get().setAuthenticationTokens(tokens);
    }

    async function startSession(tokens: AuthTokens): Promise<void> {
      try {
        await storeTokens(tokens);
        await useProfileStore.getState().fetchProfile();
      } catch (error) {
        await get().dropSession();
        throw error;
      }
      appCallbacks.onSignedIn();
      set({ connected: true });
    }

    function signIn<Input>(call: (input: Input) => Promise<AuthResult>) {
      return async (input: Input): Promise<AuthResult> => {
        const result = await call(input);
        if (result.authTokens) await startSession(result.authTokens);
        return result;
      };
    }

    function register<Input>(call: (input: Input) => Promise<AuthResult>) {
      return async (input: Input): Promise<AuthResult> => {
        const result = await signIn(call)(input);
        if (result.authTokens) useInterfaceStore.getState().setDisplayNotificationsConfirmationPage(true);
        return result;
      };
    }

    return {
      ...signedOut,
      appleSignInCredentials: null,

      loginWithEmail: signIn(email.loginWithEmail),
      loginWithGoogle: signIn(google.loginWithGoogle),
      loginWithApple: signIn(apple.loginWithApple),
      loginWithMagicToken: signIn(loginWithMagicToken),
      claimAccount: signIn(claimAccount),
      registerWithEmail: register(email.registerWithEmail),
      registerWithGoogle: register(google.registerWithGoogle),
      registerWithApple: register(apple.registerWithApple),

      loginWithRefreshToken: async () => {
        const refreshToken = await readRefreshToken();
        const tokens = await loginWithRefreshToken(refreshToken);
        // Who signed out while the answer was on its way stays signed out.
        if ((await readRefreshToken()) !== refreshToken) throw new Error('The session has ended meanwhile.');
        await storeTokens(tokens);
        set({ connected: true });
        // Requests wait for the tokens alone; a profile that can't be fetched now is fetched another time.
        useProfileStore
          .getState()
          .fetchProfile()
          .then(appCallbacks.onSignedIn)
          .catch(() => undefined);
        return tokens;
      },

      loginWithImpersonation: async (input) => {
        const result = await loginWithImpersonation(input);
        if (result.authTokens) {
          await get().logout();
          await startSession(result.authTokens);
        }
        return result;
      },

      logout: async () => {
        const accessToken = await readAccessToken();
        appCallbacks.closeModals();
        await forgetQueries();
        await removeTokens();
        if (accessToken) deletePushNotificationToken(accessToken).catch(() => undefined);
        googleSignIn.signOut().catch(() => undefined);
        await appCallbacks.emptyOngoingWorkout().catch((error) => captureException(error, 'empty-ongoing-workout'));
        forgetMember();
        useOnboardingStore.getState().setOnboardingMatchingAnswers(null);
        resetPinCodeInKeychain().catch(() => undefined);
        void logEvent('logout');
        useProfileStore.getState().reset();
        useInterfaceStore.getState().reset();
        set(signedOut);
        // The backend says at her next sign-in whether she still has to answer; whoever comes next has not.
        useOnboardingStore.getState().setShouldDisplayOnboardingWhenLoggedIn(false);
        get().setAppleSignInCredentials(null);
        await cancelAllScheduledNotifications();
      },

      dropSession: async () => {
        await removeTokens();
        useProfileStore.getState().reset();
        set(signedOut);
      },

      setAppleSignInCredentials: (appleSignInCredentials) => {
        set({ appleSignInCredentials });
        saveAppleCredential(appleSignInCredentials).catch(() => undefined);
      },
      setAuthenticationTokens: ({ accessToken, refreshToken }) => set({ accessToken, refreshToken }),
    };
  }, saving),
);

const warn = (message: string) =>
  useInterfaceStore.getState().flashToast({ toastProps: { type: 'warning', message }, toastDuration: 5000 });

registerSession({
  userId: () => useProfileStore.getState().id,
  locale: () => useSettingsStore.getState().locale,
  refresh: () => useAuthStore.getState().loginWithRefreshToken(),
  onConnectionLost: () => warn(I18n.t('app.fetchError')),
  onRefused: async () => {
    await useAuthStore.getState().logout();
    warn(I18n.t('global.securityLogout'));
  },
  onRefreshEnded: () => useInterfaceStore.getState().closeLoader(),
});
