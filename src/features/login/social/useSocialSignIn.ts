import type { AuthResult } from '../../../api/auth/authResult';
import { I18n } from '../../../localisation/I18n';
import { navigationRef, reset } from '../../../navigation/navigationRef';
import { logEvent } from '../../../utils/analytics';
import { useSignInFeedback } from '../useSignInFeedback';

export type SignInMode = 'login' | 'register';

/** A member who has yet to tell her name, or to meet the notifications page, has no tabs. */
function showTabs() {
  if (navigationRef.isReady() && navigationRef.getRootState()?.routeNames.includes('TabNavigator')) {
    reset([{ name: 'TabNavigator' }]);
  }
}

/** What the Google and the Apple button do alike. */
export function useSocialSignIn() {
  const { showToast, showFetchError, underLoader } = useSignInFeedback();

  return {
    showToast,
    showFetchError,
    underLoader,

    /** Who has an account already is signed in to it. */
    async finishRegistration(method: 'google' | 'apple', registration: AuthResult, logIn: () => Promise<AuthResult>) {
      const { authTokens } = registration.alreadyRegistered ? await logIn() : registration;
      if (authTokens) void logEvent('register_success', { method });
      else if (registration.alreadyRegistered) showToast('warning', I18n.t('app.userAlreadyRegisteredError'));
      else showFetchError();
      if (registration.authTokens) showTabs();
    },
  };
}
