import type { Subscription } from 'rxjs';

import type {
  ExerciseHistoryInput,
  FullWorkoutExerciseFieldsFragment,
  GetExerciseHistoriesRecordsQuery,
  GetFullWorkoutByIdQuery,
} from '@/definitions/graphql/generated';
import type { OngoingWorkoutManager } from './ongoingWorkout';

export type FullWorkout = GetFullWorkoutByIdQuery['workout'];
/** A circuit at its place in the workout. */
export type CircuitEntry = FullWorkout['circuits'][number];
/** An exercise at its place in a circuit. */
export type CircuitExercise = CircuitEntry['circuit']['circuitExercises'][number];
/** `reps` are seconds in a "TIME" exercise. */
export type ExerciseSet = CircuitExercise['sets'][number];
export type Exercise = FullWorkoutExerciseFieldsFragment;
export type ExerciseRecord = GetExerciseHistoriesRecordsQuery['exerciseHistoriesRecords']['records'][number];
export type { ExerciseHistoryInput };

export interface SetHistoryValues {
  /** Kilograms; 0 is no weight. */
  weight: number;
  /** Repetitions, or seconds of a timed exercise. */
  scored: number;
  /** She entered the score: the plan's own 1 of a set to failure looks the same and means nothing yet. */
  isScoreEntered?: boolean;
}

/** A completed set, as it is recorded. */
export interface DoneSet extends Pick<SetHistoryValues, 'weight' | 'scored'> {
  /** As many as she could, and she told no number: the 0 stands for none. A record doesn't know it any more. */
  isUncounted?: boolean;
}

/** Where a set stands in the played workout. */
export interface SetPosition {
  circuitIndex: number;
  circuitExerciseIndex: number;
  /** Also the round of the circuit in which the set is played. */
  exerciseSetIndex: number;
}

/** One set of the play order. */
export interface SetIndexes extends SetPosition {
  completed: boolean;
  warmup: boolean;
  history: SetHistoryValues;
}

/** "manual": the member stopped the set clock herself, so only she starts it again. */
export type SetTimerFlow = 'auto' | 'manual';

/** Who can hold the session still. Nobody lets go of another's hold. */
export type PauseOwner =
  | 'member'
  | 'startDelay'
  | 'otherScreen'
  | 'modeSwitch'
  | 'overlay'
  | 'quitMenu'
  | 'musicPlayer'
  | 'exerciseInfo'
  | 'exerciseFilm'
  | 'tutorial'
  | 'tooltip'
  | 'outro';

/** What can hold only the clock of the set still: the rest and the whole workout go on. */
export type SetTimerOwner = 'magicMenu' | 'dialog' | 'swap';

export interface PauseHold {
  session: boolean;
  music: boolean;
}

/** The session asks through these and shows nothing itself. Each question runs its callback on yes. */
export interface WorkoutEventHandlers {
  allSetCompleted: (onConfirm: () => void) => void;
  manualCompleteAllSetDone: (onConfirm: () => void) => void;
  missingSetOnComplete: (onConfirm: () => void) => void;
  onTimeTrialOver: (onConfirm: () => void) => void;
  /** On yes: run the callback, then leave the workout screen. */
  quit: (onQuit: () => void) => void;
  /** A time trial waits for her go. The duration is in seconds. */
  onTimeTrialStarted?: (duration: number, onGo: () => void) => void;
  /** The finished workout could not be handed over; it is still there. */
  onCompletionFailed: (onRetry: () => void) => void;
}

/** Where in which programme the workout was opened. */
export interface ProgramContext {
  programId?: string;
  programTitle?: string;
  /** The place in the app: "home". */
  programLocation?: string;
  programWeekId?: string;
  /** The workout's place in that week. */
  weekItemPosition?: number;
}

/** The one workout that is being played. Times are in milliseconds. */
export interface WorkoutSessionState extends ProgramContext {
  /** As fetched, with its warm-up. */
  fullWorkout?: FullWorkout;
  /** As played: the circuits of the warm-up come first when it takes part. All indexes refer to it. */
  workout: FullWorkout | null;
  /** The play order, round by round. */
  workoutSetIndexes: SetIndexes[];
  currentIndex: number | null;
  withWarmup: boolean;
  /** She has done this workout before and repeats it. */
  redo: boolean;
  startDate: Date | null;
  /** Whole percentage of the sets done. */
  progression: number;
  workoutTotalNumberOfSets?: number;
  workoutTotalNumberOfSetsExcludingWarmup?: number;
  /** What she chose in place of an exercise, by the id of its circuit exercise. */
  exercisesAlternatives: Record<string, Exercise>;
  /** The saved record holds another workout. */
  differentWorkoutOngoing: boolean;
  /** The saved record holds this workout. */
  isResumable: boolean;

  isStarted: boolean;
  pauseHolds: Partial<Record<PauseOwner, PauseHold>>;
  /** Somebody holds it: every clock stands. */
  isPaused: boolean;
  isSetTimerPaused: boolean;
  /** While one stands the clock of the set stands, too; afterwards it goes on if it ran or has started meanwhile. */
  setTimerHolds: Partial<Record<SetTimerOwner, boolean>>;
  setTimerFlow: SetTimerFlow;
  isResting: boolean;
  isRestingTimerPaused: boolean;
  /** The full length of the running rest; 0 when none runs. */
  currentRestingDuration?: number;
  /** Total time, pauses excluded. */
  timer: number;
  /** Time spent in the current set. */
  currentSetTimer: number;
  /** Time left of the rest; -1 after it was skipped. */
  restingTimer: number;

  isCompleted: boolean;
  /** A completion is at work. */
  isBlockingLoaderDisplayed: boolean;
  exerciseRecords: ExerciseRecord[];
  /** Null until the backend has the history. */
  workoutHistoryId: string | null;
  lastWorkoutSurvey: FullWorkout['lastWorkoutSurvey'];

  goingBackground: boolean;
  /** The app has just come back from the background. */
  shouldResumeFromBackground: boolean;
  lastRegisteredTime?: Date;

  isImmersiveModeIntroDone: boolean;
  /** An exercise's own cue is heard; other voices wait. */
  isExerciseAudioCueActive: boolean;
  isWorkoutMusicPaused: boolean;
  isWarmupCompletedOverlayVisible: boolean;

  eventHandlers?: WorkoutEventHandlers;
  ongoingWorkoutManager?: OngoingWorkoutManager;
  /** The total time at the last save. */
  lastSavedTimer?: number;
  /** The tick and what else ends with the session. */
  subscription: Subscription | null;
}
