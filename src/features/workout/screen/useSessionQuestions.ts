import { type NavigationProp, type ParamListBase, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import type { RootStackParamList } from '@/navigation/routeParams';
import { resetNavigationWithPromise } from '../completion/resetNavigationWithPromise';
import * as alerts from '../dialogs/workoutAlerts';
import { useWorkoutSurveyModal } from '../survey/useWorkoutSurveyModal';
import { type WorkoutEventHandlers, useWorkoutStore } from '../workoutSession';

/** What the session asks her, and the way out when she quits. */
export function useSessionQuestions(): WorkoutEventHandlers {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key, params } = useRoute<RouteProp<RootStackParamList, 'Workout'>>();

  const openSurvey = useWorkoutSurveyModal();

  const quit = (endSession: () => void) => {
    const influencerImage = useWorkoutStore.getState().workout?.author?.picture?.url;
    const askHowItWas = () => {
      if (!params) return;
      openSurvey({ influencerImage, programId: params.programId, workoutId: params.workoutId, from: 'quit_workout_flow' });
    };
    endSession();
    const state = navigation.getState();
    const beneath =
      state?.routes.slice(
        0,
        state.routes.findIndex((route) => route.key === key),
      ) ?? [];
    if (state && beneath.some(({ name }) => name === 'VideoWorkout')) {
      // A link has led her here out of a class. It goes on after the survey, which opens in the same step.
      navigation.reset({ ...state, index: beneath.length - 1, routes: beneath });
      askHowItWas();
      return;
    }
    const begun = params?.closedNavigationState ?? { routes: [{ name: 'TabNavigator' }] };
    void resetNavigationWithPromise(navigation, begun).then(askHowItWas);
  };

  return {
    allSetCompleted: alerts.allSetCompletedHandler,
    manualCompleteAllSetDone: alerts.manualCompleteAllSetDoneHandler,
    missingSetOnComplete: alerts.missingSetOnCompleteHandler,
    onTimeTrialOver: alerts.timeTrialOverHandler,
    onTimeTrialStarted: alerts.timeTrialStartedHandler,
    onCompletionFailed: alerts.completionFailedHandler,
    quit: (endSession) => alerts.quitHandler(() => quit(endSession)),
  };
}
