import { useSettingsStore, type WorkoutMode } from '@/store/modules/userSettings';
import { logEvent } from '@/utils/analytics';
import { switchToAdvancedModeConfirm, switchToGuidedModeConfirm } from '../workoutAlerts';
import { setUserPropertyWorkoutMode } from './workoutModeUserProperty';

const questions = { guided: switchToGuidedModeConfirm, advanced: switchToAdvancedModeConfirm };

/** Asks once a mode, ever. Fails when she declines. */
async function preSelectWorkoutMode(mode: WorkoutMode): Promise<void> {
  const { workoutModesConfirmSeen, setWorkoutModeConfirmSeen } = useSettingsStore.getState();
  if (mode === 'immersive' || workoutModesConfirmSeen[mode]) return;
  await new Promise<void>((resolve, reject) =>
    questions[mode](resolve, () => reject(new Error(`The ${mode} mode was declined.`))),
  );
  setWorkoutModeConfirmSeen(mode);
}

async function selectWorkoutMode(mode: WorkoutMode): Promise<void> {
  useSettingsStore.getState().setWorkoutPreferences({ workoutMode: mode });
  setUserPropertyWorkoutMode(mode);
  void logEvent('workout_switch_mode', { mode });
}

/** Every change of mode goes through the first and then, unless she declined, the second. */
export const useWorkoutModeSelection = () => ({ preSelectWorkoutMode, selectWorkoutMode });
