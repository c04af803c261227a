import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import type { RootStackParamList } from '../../../navigation/routeParams';
import { resetNavigationWithPromise } from '../completion/resetNavigationWithPromise';
import * as alerts from '../dialogs/workoutAlerts';
import type { WorkoutEventHandlers } from '../workoutSession';

/** What the session asks her, and the way out when she quits. */
export function useSessionQuestions(): WorkoutEventHandlers {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RootStackParamList, 'Workout'>>();

  const leave = () =>
    resetNavigationWithPromise(navigation, params?.closedNavigationState ?? { routes: [{ name: 'TabNavigator' }] });

  return {
    allSetCompleted: alerts.allSetCompletedHandler,
    manualCompleteAllSetDone: alerts.manualCompleteAllSetDoneHandler,
    missingSetOnComplete: alerts.missingSetOnCompleteHandler,
    onTimeTrialOver: alerts.timeTrialOverHandler,
    onTimeTrialStarted: alerts.timeTrialStartedHandler,
    onCompletionFailed: alerts.completionFailedHandler,
    quit: (onQuit) =>
      alerts.quitHandler(() => {
        onQuit();
        void leave();
      }),
  };
}
