// The generated hooks need it from their first query on; without this line it loads when somebody first names it.
import './api/graphql';
import { cleverTapManager } from './bootstrap/cleverTapManager';
import { removeModalsFromNavigationStack } from './navigation/navigationRef';
import { navigateToProtectedRoute } from './navigation/protectedRoute';
import { useAuthStore } from './store/modules/auth';
import { onSessionEnd } from './store/personalData';
import { type AppCallbacks, appCallbacks } from './utils/appCallbacks';

/** Gives the lower rooms what they ask of the upper ones. Called as the app loads. */
export function connectRooms(): void {
  Object.assign(appCallbacks, {
    isSignedIn: () => useAuthStore.getState().connected,
    onSignedIn: cleverTapManager.login,
    closeModals: removeModalsFromNavigationStack,
    openPictureSelection: (callback) =>
      navigateToProtectedRoute({
        protectedRouteName: 'PictureSelection',
        params: { protectedRouteNavigationParams: { callback } },
      }),
  } satisfies AppCallbacks);

  // What features save of a member. They load later, but their data may lie here from an earlier start.
  onSessionEnd(() => {
    const { forgetOngoingWorkout } =
      require('./features/workout/workoutSession') as typeof import('./features/workout/workoutSession');
    return forgetOngoingWorkout();
  });
}
