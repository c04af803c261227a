import { useSettingsStore } from '@/store/modules/userSettings';
import { useWorkoutMusic } from '../../sound/music/WorkoutMusicProvider';
import { chooseSound, WARMUP_COMPLETE_SOUND, WORKOUT_COMPLETE_SOUND } from '../../sound/sounds';
import { useSound } from '../../sound/useSound';
import { useImmersiveWorkout } from '../context/immersiveWorkoutContext';

/** The voice that goes with the outro. The music comes back with the next countdown. */
export function useCues() {
  const { activeOutro } = useImmersiveWorkout();
  const { setMusicDimmed } = useWorkoutMusic();
  const warmupComplete = useSound(chooseSound(WARMUP_COMPLETE_SOUND), { audioMode: 'duck' });
  const workoutComplete = useSound(chooseSound(WORKOUT_COMPLETE_SOUND), { audioMode: 'duck' });

  const playSound = async () => {
    if (!useSettingsStore.getState().workoutSounds) return;
    if (activeOutro === 'warmup') {
      await setMusicDimmed?.(true);
      await warmupComplete.replay();
    } else if (activeOutro === 'workout') {
      await workoutComplete.replay();
    }
  };
  return { playSound };
}
