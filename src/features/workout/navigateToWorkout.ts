import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { WorkoutType } from '../../definitions/graphql/generated';

interface Request {
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>;
  workoutId?: string;
  workout?: object;
  workoutType: WorkoutType;
  /** Where the member came from: "deeplink". */
  workoutOrigin?: string;
  programId?: string;
  programWeekId?: string;
  workoutPositionInWeek?: number;
  programTitle?: string;
}

/** Opens a workout on top of the present screen, in the screen that plays its type. */
export function navigateToWorkout({ navigation, workoutType, workoutPositionInWeek, ...request }: Request): void {
  const { workoutId, workout, workoutOrigin, programId, programWeekId, programTitle } = request;
  const progressionParams = { programId, programWeekId, weekItemPosition: workoutPositionInWeek };
  const isFollowAlong = workoutType === WorkoutType.Recovery || workoutType === WorkoutType.Video;
  navigation.dispatch(
    isFollowAlong
      ? StackActions.push('FollowAlongWorkoutOverview', { workoutId, programTitle, progressionParams })
      : StackActions.push('Workout', { workoutId, workout, workoutOrigin, programTitle, progressionParams }),
  );
}
