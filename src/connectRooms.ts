import { fetcher } from '@/api/graphql';
import { cleverTapManager } from '@/bootstrap/cleverTapManager';
import { registerFetcher } from '@/definitions/graphql/operationHooks';
import { removeModalsFromNavigationStack } from '@/navigation/navigationRef';
import { navigateToProtectedRoute } from '@/navigation/protectedRoute';
import { useAuthStore } from '@/store/modules/auth';
import { onSessionEnd } from '@/store/personalData';
import { type AppCallbacks, appCallbacks } from '@/utils/appCallbacks';

const loadWorkoutSession = () =>
  require('@/features/workout/workoutSession') as typeof import('@/features/workout/workoutSession');

/** Gives the lower rooms what they ask of the upper ones. Called as the app loads. */
export function connectRooms(): void {
  // A function of its own, so that the transport loads with the first request.
  registerFetcher((document, variables) => fetcher(document, variables));
  Object.assign(appCallbacks, {
    isSignedIn: () => useAuthStore.getState().connected,
    onSignedIn: cleverTapManager.login,
    closeModals: removeModalsFromNavigationStack,
    hasUnfinishedWorkout: async () => {
      const { OngoingWorkoutManager } = loadWorkoutSession();
      return Boolean(await new OngoingWorkoutManager().get());
    },
    forgetUnfinishedWorkout: () => loadWorkoutSession().forgetOngoingWorkout(),
    openPictureSelection: (callback) =>
      navigateToProtectedRoute({
        protectedRouteName: 'PictureSelection',
        params: { protectedRouteNavigationParams: { callback } },
      }),
  } satisfies AppCallbacks);

  // What features save of a member. They load later, but their data may lie here from an earlier start.
  onSessionEnd(() => loadWorkoutSession().forgetOngoingWorkout());
  onSessionEnd(() => {
    const { forgetWeeklyObjectives } =
      require('@/features/weeklyGoals/weeklyObjectives') as typeof import('@/features/weeklyGoals/weeklyObjectives');
    return forgetWeeklyObjectives();
  });
}
