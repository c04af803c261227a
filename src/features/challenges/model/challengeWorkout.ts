import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { navigateToWorkout } from '../../workout/navigateToWorkout';
import type { ChallengeProgram, ChallengeWorkout } from '../challengeDays';

/** From a workout of the challenge she comes back to the explore screen. */
const EXPLORE = { index: 0, routes: [{ name: 'TabNavigator', params: { screen: 'Explore' } }] };

export function openChallengeWorkout(
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>,
  challenge: ChallengeProgram,
  { id, type, translations, image }: ChallengeWorkout,
): void {
  navigateToWorkout({
    navigation,
    workoutId: id,
    workoutType: type,
    partialWorkout: { id, translations, image },
    programId: challenge.id,
    programWeekId: challenge.weeks[0]?.programWeek.id ?? '',
    programTitle: challenge.translations.title,
    workoutOrigin: 'challenge',
    closedNavigationState: EXPLORE,
  });
}
