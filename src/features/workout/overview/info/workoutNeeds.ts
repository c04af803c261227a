import type { PreFetchEquipmentsQuery } from '@/definitions/graphql/generated';
import { joinNames } from '@/localisation/punctuation';
import { onceBy } from '@/utils/lists';
import type { Exercise, FullWorkout } from '../../workoutSession';

export type Equipment = PreFetchEquipmentsQuery['equipments']['data'][number];

/** What will be played, each exercise replaced by the one she chose in its place. */
export function listPlayedExercises(workout: FullWorkout | null, alternatives: Record<string, Exercise>): Exercise[] {
  const slots = workout?.circuits.flatMap(({ circuit }) => circuit.circuitExercises) ?? [];
  return slots.map(({ id, exercise }) => alternatives[id] ?? exercise);
}

/** Everything to have at hand, in the order in which it is needed. */
export function listEquipment(exercises: Pick<Exercise, 'equipments'>[], catalogue: Equipment[]) {
  const needed = exercises
    .flatMap(({ equipments }) => equipments ?? [])
    .flatMap(({ equipment }) => catalogue.find(({ id }) => id === equipment.id) ?? []);
  return onceBy(needed, ({ id }) => id).map(({ translations, image }) => ({
    name: translations.name,
    image: image?.thumbnailUrl,
  }));
}

/** Each muscle group once. */
export const listMuscleGroups = (exercises: Exercise[], role: 'mainMuscleGroup' | 'secondaryMuscleGroup') =>
  onceBy(
    exercises.flatMap((exercise) => exercise[role] ?? []),
    ({ slug }) => slug,
  );

/** "Legs and core", else the areas that the workout aims at. */
export const getBodyFocus = ({ translations, targetedAreas }: Pick<FullWorkout, 'translations' | 'targetedAreas'>) =>
  translations.bodyFocus || joinNames((targetedAreas ?? []).map(({ targetedArea }) => targetedArea.translations.title));
