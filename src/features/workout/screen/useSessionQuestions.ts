import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import type { RootStackParamList } from '../../../navigation/routeParams';
import { resetNavigationWithPromise } from '../completion/resetNavigationWithPromise';
import * as alerts from '../dialogs/workoutAlerts';
import { useWorkoutSurveyModal } from '../survey/useWorkoutSurveyModal';
import { type WorkoutEventHandlers, useWorkoutStore } from '../workoutSession';

/** What the session asks her, and the way out when she quits. */
export function useSessionQuestions(): WorkoutEventHandlers {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RootStackParamList, 'Workout'>>();

  const openSurvey = useWorkoutSurveyModal();

  const quit = async (endSession: () => void) => {
    const influencerImage = useWorkoutStore.getState().workout?.author?.picture?.url;
    endSession();
    const begun = params?.closedNavigationState ?? { routes: [{ name: 'TabNavigator' }] };
    await resetNavigationWithPromise(navigation, begun);
    if (!params) return;
    openSurvey({ influencerImage, programId: params.programId, workoutId: params.workoutId, from: 'quit_workout_flow' });
  };

  return {
    allSetCompleted: alerts.allSetCompletedHandler,
    manualCompleteAllSetDone: alerts.manualCompleteAllSetDoneHandler,
    missingSetOnComplete: alerts.missingSetOnCompleteHandler,
    onTimeTrialOver: alerts.timeTrialOverHandler,
    onTimeTrialStarted: alerts.timeTrialStartedHandler,
    onCompletionFailed: alerts.completionFailedHandler,
    quit: (endSession) => alerts.quitHandler(() => void quit(endSession)),
  };
}
