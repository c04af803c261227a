/** The workout session as everybody outside `session/` sees it. */
export { forgetOngoingWorkout } from './session/forgetOngoingWorkout';
export { setKeepAwake } from './session/keepAwake';
export { type OngoingWorkout, OngoingWorkoutManager } from './session/ongoingWorkout';
export {
  countWarmupCircuits,
  getTotalRepsFromExerciseHistory,
  isSameSet,
  isSameSlot,
  prepareExerciseHistoryForAPI,
  sortCircuits,
} from './session/playOrder';
export { getOwnMinutes, getPlannedMinutes } from './session/queries';
export { recordWorkout } from './session/recordWorkout';
export { getRepetitionTime } from './session/repetitions';
export { datedInterval$, interval$, workoutCurrentSetTimer$, workoutRestTimer$ } from './session/sessionClocks';
export type * from './session/sessionState';
export { usePause } from './session/usePause';
export { useCurrentExercise } from './session/useCurrentExercise';
export { useSessionSetUp } from './session/useSessionSetUp';
export { useWorkoutSideEffects } from './session/useWorkoutSideEffects';
export { useWorkoutStore, type WorkoutStore } from './session/workoutStore';
