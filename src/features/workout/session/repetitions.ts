import type { Exercise, ExerciseSet } from './sessionState';

/** In seconds, for an exercise that doesn't tell. */
const USUAL_DURATION = 3;

/** How long one repetition takes, in milliseconds; never 0. */
export const getRepetitionTime = (exercise?: Pick<Exercise, 'repDuration'> | null) =>
  (exercise?.repDuration || USUAL_DURATION) * 1000;

/** To failure, until she says so: the 1 only marks such a set. */
export const isOpenEnded = ({ reps, toFailure }: Pick<ExerciseSet, 'reps' | 'toFailure'>) => toFailure && reps === 1;
