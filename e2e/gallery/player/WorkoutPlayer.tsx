import { type FullWorkout, useSessionSetUp, useWorkoutSideEffects, useWorkoutStore, type WorkoutEventHandlers } from '../../../src/features/workout/workoutSession';
import * as alerts from '../../../src/features/workout/dialogs/workoutAlerts';
import { ImmersiveWorkoutFeedbacks } from '../../../src/features/workout/sound/cues/ImmersiveWorkoutFeedbacks';
import { SharedBackground } from '../../../src/features/workout/player/SharedBackground';
import { useWorkoutModeUserProperty } from '../../../src/features/workout/dialogs/modes/workoutModeUserProperty';
import { WorkoutFeedbacks } from '../../../src/features/workout/sound/cues/WorkoutFeedbacks';
import { WorkoutHeader } from '../../../src/features/workout/player/WorkoutHeader';
import { WorkoutMusicProvider } from '../../../src/features/workout/sound/music/WorkoutMusicProvider';
import { useSettingsStore } from '../../../src/store/modules/userSettings';
import { CurrentSet } from './CurrentSet';
import { ExerciseCue } from './ExerciseCue';
import { Finished } from './Finished';
import { MusicBar } from './MusicBar';
import { Overview } from './Overview';
import { Rest } from './Rest';
import { SetInView } from './SetInView';

const questions = {
  allSetCompleted: alerts.allSetCompletedHandler,
  manualCompleteAllSetDone: alerts.manualCompleteAllSetDoneHandler,
  missingSetOnComplete: alerts.missingSetOnCompleteHandler,
  onTimeTrialOver: alerts.timeTrialOverHandler,
  onTimeTrialStarted: alerts.timeTrialStartedHandler,
  onCompletionFailed: alerts.completionFailedHandler,
};

interface Props {
  fullWorkout: FullWorkout;
  onLeave: () => void;
}

/** A bare player: what it does is the engine's. */
export function WorkoutPlayer({ fullWorkout, onLeave }: Props) {
  const isWarmupWanted = useSettingsStore((settings) => settings.withWorkoutWarmup);
  const quit: WorkoutEventHandlers['quit'] = (onQuit) =>
    alerts.quitHandler(() => {
      onQuit();
      onLeave();
    });
  const isReady = useSessionSetUp({ fullWorkout, isWarmupWanted, eventHandlers: { ...questions, quit } });
  const isStarted = useWorkoutStore((state) => state.isStarted);
  useWorkoutSideEffects();
  useWorkoutModeUserProperty();

  return (
    <SharedBackground animate={isReady}>
      {isReady && !isStarted ? <Overview /> : null}
      {isReady && isStarted ? <StartedWorkout fullWorkout={fullWorkout} onLeave={onLeave} /> : null}
    </SharedBackground>
  );
}

function StartedWorkout({ fullWorkout: { genericWorkout }, onLeave }: Props) {
  const isImmersive = useSettingsStore((settings) => settings.workoutMode === 'immersive');
  const isCompleted = useWorkoutStore((state) => state.isCompleted);
  const isResting = useWorkoutStore((state) => state.isResting);

  return (
    <WorkoutMusicProvider>
      {isImmersive ? <ImmersiveWorkoutFeedbacks /> : <WorkoutFeedbacks />}
      {isImmersive && !isCompleted ? <ExerciseCue /> : null}
      {isCompleted ? <Finished onAgain={onLeave} /> : <CurrentSet />}
      {isCompleted ? null : <SetInView />}
      {isResting && !isCompleted ? <Rest /> : null}
      {isImmersive ? <MusicBar /> : null}
      {isImmersive ? null : (
        <WorkoutHeader
          timeTrial={genericWorkout?.timeTrial ?? false}
          timeTrialDuration={genericWorkout?.timeTrialDuration ?? 0}
        />
      )}
    </WorkoutMusicProvider>
  );
}
