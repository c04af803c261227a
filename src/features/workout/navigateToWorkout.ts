import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { WorkoutType } from '@/definitions/graphql/generated';
import type { PartialWorkout, RootStackParamList, WorkoutOrigin } from '@/navigation/routeParams';
import { useWorkoutStore } from './workoutSession';

type WorkoutParams = NonNullable<RootStackParamList['Workout']>;
type FollowAlongParams = NonNullable<RootStackParamList['FollowAlongWorkoutOverview']>;

export interface NavigateToWorkoutParams {
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>;
  workoutId: string;
  workoutType?: WorkoutType;
  /** As the caller has it; only its type is used. */
  workout?: { type: WorkoutType };
  /** What the workout screen shows before the workout has been fetched. */
  partialWorkout?: PartialWorkout;
  workoutPositionInWeek?: number;
  programId?: string;
  programWeekId?: string;
  programTitle?: string;
  programLocation?: string;
  workoutOrigin?: WorkoutOrigin;
  targetedTrainingId?: string;
  /** The state to go back to when the workout is left. */
  closedNavigationState?: WorkoutParams['closedNavigationState'];
}

export const isFollowAlong = (type?: WorkoutType) => type === WorkoutType.Recovery || type === WorkoutType.Video;

/** Opens a workout in the screen that plays its type. */
export function navigateToWorkout(request: NavigateToWorkoutParams): void {
  const { navigation, workoutType, workout, workoutPositionInWeek: weekItemPosition, ...params } = request;
  const { closedNavigationState, workoutId, programTitle, programId, programWeekId } = params;

  if (isFollowAlong(workout?.type) || isFollowAlong(workoutType)) {
    const progressionParams = { programId, programWeekId, weekItemPosition };
    const followAlong: FollowAlongParams = { closedNavigationState, workoutId, programTitle, progressionParams };
    navigation.dispatch(CommonActions.navigate('FollowAlongWorkoutOverview', followAlong));
    return;
  }
  // There is one session, so there is one screen for it: a workout that she is in the middle of makes way, or comes back.
  const { isStarted, isCompleted, workout: current, putAside } = useWorkoutStore.getState();
  if (isStarted && !isCompleted && current?.id === workoutId) {
    navigation.dispatch(CommonActions.navigate('Workout', undefined, { merge: true, pop: true }));
    return;
  }
  // Its overview may lie open: it wouldn't be set up a second time.
  if (isStarted || current?.id !== workoutId) void putAside();
  const opening: WorkoutParams = { ...params, weekItemPosition };
  navigation.dispatch(CommonActions.navigate('Workout', opening, { pop: true }));
}
