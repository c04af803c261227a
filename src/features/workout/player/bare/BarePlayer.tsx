import { useSettingsStore } from '../../../../store/modules/userSettings';
import { useWorkoutStore } from '../../workoutSession';
import { CurrentSet } from './CurrentSet';
import { ExerciseCue } from './ExerciseCue';
import { MusicBar } from './MusicBar';
import { Rest } from './Rest';
import { SetInView } from './SetInView';

/** Plays the session plainly, in the place of a mode that has no player of its own yet. */
export function BarePlayer() {
  const isImmersive = useSettingsStore((settings) => settings.workoutMode === 'immersive');
  const isResting = useWorkoutStore((state) => state.isResting);
  return (
    <>
      {isImmersive ? <ExerciseCue /> : null}
      <CurrentSet />
      <SetInView />
      {isResting ? <Rest /> : null}
      {isImmersive ? <MusicBar /> : null}
    </>
  );
}
