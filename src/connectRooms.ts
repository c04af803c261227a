import { cleverTapManager } from './bootstrap/cleverTapManager';
import { I18n } from './localisation/I18n';
import { getIntercomOverrideLanguage } from './localisation/languages';
import { removeModalsFromNavigationStack } from './navigation/navigationRef';
import { navigateToProtectedRoute } from './navigation/protectedRoute';
import { errorReporting } from './platform/errorReporting';
import { supportChat } from './platform/supportChat';
import { useAuthStore } from './store/modules/auth';
import { captureException, logEvent, registerSessionForAnalytics } from './utils/analytics';
import { type IdentifiedMember, registerAppCallbacks } from './utils/appCallbacks';
import type { ENotificationNames } from './definitions/notifications';
import { firebaseAnalyticsManager } from './utils/firebase';
import { cancelAllScheduledNotifications, cancelNotification } from './utils/localNotifications';
import { mixpanel } from './utils/mixpanel';

async function identifyMember({ id, email, name, createdAt, supportChatToken }: IdentifiedMember): Promise<void> {
  firebaseAnalyticsManager.setUserId(id);
  mixpanel.identify(id);
  errorReporting.setUser({ id, email, username: name });
  try {
    if (supportChatToken) supportChat.setUserToken(supportChatToken);
    await supportChat.logIn({ email, userId: id });
    await supportChat.updateUser({
      email,
      userId: id,
      name: name || undefined,
      languageOverride: getIntercomOverrideLanguage(I18n.locale),
      signedUpAt: createdAt ? new Date(createdAt).getTime() : undefined,
    });
  } catch {
    // The support chat must not keep anyone from signing in.
  }
}

/** What lower rooms cause in upper ones. Called as the app loads, before the stores do. */
export function connectRooms(): void {
  registerSessionForAnalytics(() => useAuthStore.getState().connected);
  registerAppCallbacks({
    logEvent: (name, properties) => void logEvent(name, properties).catch(() => undefined),
    captureException,
    identifyMember,
    onSignedIn: cleverTapManager.login,
    forgetMember() {
      mixpanel.reset();
      errorReporting.setUser(null);
    },
    closeModals: removeModalsFromNavigationStack,
    emptyOngoingWorkout() {
      const { forgetOngoingWorkout } =
        require('./features/workout/forgetOngoingWorkout') as typeof import('./features/workout/forgetOngoingWorkout');
      return forgetOngoingWorkout();
    },
    openPictureSelection: (callback) =>
      navigateToProtectedRoute({
        protectedRouteName: 'PictureSelection',
        params: { protectedRouteNavigationParams: { callback } },
      }),
    cancelNotification: (name) => cancelNotification(name as ENotificationNames),
    cancelAllScheduledNotifications,
    onExperiment({ key, variationId, value }) {
      mixpanel.registerSuperProperties({ [`gb_${key}`]: value });
      mixpanel.track('$experiment_started', {
        Platform: 'app',
        'Experiment name': key,
        'Variant name': variationId,
        'Variant value': value,
        $source: 'growthbook',
      });
    },
  });
}
