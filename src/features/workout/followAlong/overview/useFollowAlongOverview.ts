import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';

import { useDialog } from '@/components/dialogs/useDialog';
import { useGetFullFollowAlongWorkoutByIdQuery } from '@/definitions/graphql/generated';
import type { RootStackParamList } from '@/navigation/routeParams';
import { useProfileStore } from '@/store/modules/userProfile';
import { captureException } from '@/utils/analytics';
import { useRequireScreenRotationAction } from '../../rotation/useRequireScreenRotationAction';
import { OngoingWorkoutManager, useWorkoutStore } from '../../workoutSession';

export function useFollowAlongOverview() {
  const { workoutId = '', ...passedOn } = useRoute<RouteProp<RootStackParamList, 'FollowAlongWorkoutOverview'>>().params ?? {};
  const userId = useProfileStore((state) => state.id);
  const navigation = useNavigation();
  const { openLoader } = useDialog();
  const query = useGetFullFollowAlongWorkoutByIdQuery({ workoutId, userId }, { enabled: Boolean(workoutId) });
  const workout = query.data?.workout ?? undefined;

  const requireScreenRotation = useRequireScreenRotationAction();

  const begin = async () => {
    if (!workout) return;
    const closeLoader = openLoader();
    try {
      // One workout at a time: what she left unfinished elsewhere is given up. What a link has covered isn't left.
      if (!useWorkoutStore.getState().isStarted) await new OngoingWorkoutManager().empty();
    } catch (error) {
      captureException(error, 'start-video-workout');
    }
    closeLoader();
    // In place of this page, so that leaving the class leads to where she came from.
    const params: RootStackParamList['VideoWorkout'] = { ...passedOn, workout };
    navigation.dispatch(StackActions.replace('VideoWorkout', params));
  };

  // Before the class is known there is nothing to turn the phone for.
  const startWorkout = () => workout && requireScreenRotation(() => void begin());
  return { query, workoutId, workout, startWorkout };
}
