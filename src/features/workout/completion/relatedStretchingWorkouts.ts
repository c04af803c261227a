import { requestGraphQL } from '@/api/graphql';
import {
  GetFullWorkoutsDocument,
  WorkoutType,
  type FullWorkoutFieldsFragment,
  type GetFullWorkoutsQueryVariables,
} from '@/definitions/graphql/generated';
import { shuffleArray } from '@/utils/lists';

const SUGGESTIONS = 2;

async function fetchStretching({ filters, ...variables }: GetFullWorkoutsQueryVariables) {
  const stretching = { ...filters, type: WorkoutType.Recovery, categorySlug: ['stretching'] };
  return (await requestGraphQL(GetFullWorkoutsDocument, { ...variables, filters: stretching })).workouts.data;
}

/** Resolves to at most two stretching workouts for these parts of the body, or to any two if none fits. */
export async function getRelatedStretchingWorkouts(
  targetedAreas: { targetedArea: { slug: string } }[],
): Promise<FullWorkoutFieldsFragment[]> {
  const targetedAreaSlug = targetedAreas.map(({ targetedArea }) => targetedArea.slug);
  const workouts = await fetchStretching({ filters: { targetedAreaSlug } });
  if (workouts.length === 0) return fetchStretching({ limit: SUGGESTIONS });
  return workouts.length > SUGGESTIONS ? shuffleArray(workouts).slice(0, SUGGESTIONS) : workouts;
}
