import { useSettingsStore, WorkoutMode } from '@/store/modules/userSettings';

/** Read when a rule runs: the mode can change in the middle of a session. */
export const isImmersive = () => useSettingsStore.getState().workoutMode === WorkoutMode.IMMERSIVE;
