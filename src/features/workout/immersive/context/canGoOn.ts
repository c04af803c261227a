import type { WorkoutStore } from '../../workoutSession';

/** The last set ends by itself, but not one to failure. */
export const canGoOn = ({ canGoNext, getSetRemainingTime }: WorkoutStore) => canGoNext() || getSetRemainingTime() === undefined;
