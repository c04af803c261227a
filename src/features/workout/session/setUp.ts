import { timer as delay } from 'rxjs';

import { requestGraphQL } from '../../../api/graphql';
import { CircuitExerciseType, UserSwappedExercisesDocument } from '../../../definitions/graphql/generated';
import { useSettingsStore } from '../../../store/modules/userSettings';
import { captureException, logEvent } from '../../../utils/analytics';
import { now } from '../../../utils/clock';
import { setKeepAwake } from './keepAwake';
import { type OngoingWorkout, OngoingWorkoutManager } from './ongoingWorkout';
import { interval$ } from './sessionClocks';
import type { Exercise, FullWorkout, ProgramContext, WorkoutEventHandlers } from './sessionState';
import { buildSession } from './buildSession';
import { initialSession } from './initialSession';
import { findPosition, keepProgress, toPlayedList } from './keepProgress';
import type { GetState, SetState } from './storeAccess';
import { isImmersive } from './workoutMode';

/** The start countdown plays meanwhile; the immersive player has an intro too. */
const startDelay = () => (isImmersive() ? 9000 : 6000);
/** A workout must open without a connection. */
const SWAPS_TIMEOUT = 5000;

export interface SessionRequest extends ProgramContext {
  fullWorkout: FullWorkout;
  isWarmupWanted: boolean;
  redo?: boolean;
  eventHandlers: WorkoutEventHandlers;
}

export interface SetUpActions {
  /** Sets the session up for a fetched workout, where a saved session left it. */
  init: (request: SessionRequest) => Promise<void>;
  reset: () => void;
  /** Starts anew and replaces the saved record. */
  startWorkout: () => Promise<void>;
  /** Starts a saved session, or ends a pause. */
  resumeWorkout: (options?: { resumeFromStart: boolean; shouldRehydrateTimer?: boolean }) => Promise<void>;
  /** Before a start: forgets the saved progress. */
  startWorkoutOver: () => Promise<void>;
  toggleWorkoutStarted: () => void;
  /** For whoever watches `isStarted`: applies the settings that matter at a start or stop. */
  onStart: () => void;
  /** Saves the progress; a failure is made good by the next save. */
  updateOngoingWorkout: (totalTime?: number) => Promise<void>;
}

async function fetchSwaps(workoutId: string): Promise<Record<string, Exercise>> {
  try {
    const { userSwappedExercises } = await requestGraphQL(
      UserSwappedExercisesDocument,
      { workoutId },
      { timeout: SWAPS_TIMEOUT },
    );
    return Object.fromEntries(userSwappedExercises.data.map(({ circuitExerciseId, exercise }) => [circuitExerciseId, exercise]));
  } catch {
    return {};
  }
}

async function readRecord(manager: OngoingWorkoutManager): Promise<Partial<OngoingWorkout> | null> {
  try {
    return await manager.get();
  } catch (error) {
    captureException(error, 'read-ongoing-workout');
    return null;
  }
}

/** The saved session on top of the workout as it is today. Nothing when the record can't be used. */
function continueSession(fullWorkout: FullWorkout, record: Partial<OngoingWorkout> | null) {
  if (!record?.workout?.circuits || !record.workoutSetIndexes) return undefined;
  try {
    const saved = toPlayedList(record.workout, record.workoutSetIndexes);
    const withWarmup = saved.workoutSetIndexes.some(({ warmup }) => warmup);
    const session = buildSession(fullWorkout, withWarmup && Boolean(fullWorkout.warmup));
    const workoutSetIndexes = keepProgress([saved], session);
    const currentIndex = findPosition(saved, record.currentIndex ?? 0, { ...session, workoutSetIndexes });
    return { ...session, workoutSetIndexes, currentIndex };
  } catch (error) {
    captureException(error, 'continue-ongoing-workout');
    return undefined;
  }
}

export function createSetUp(set: SetState, get: GetState): SetUpActions {
  /** The latest set-up or reset; an older set-up that ends later is void. */
  let latest = {};

  return {
    async init({ fullWorkout, isWarmupWanted, redo = false, eventHandlers, ...program }) {
      const mine = (latest = {});
      const ongoingWorkoutManager = new OngoingWorkoutManager();
      const [record, exercisesAlternatives] = await Promise.all([
        readRecord(ongoingWorkoutManager),
        fetchSwaps(fullWorkout.id),
      ]);
      if (mine !== latest) return;

      const savedWorkoutId = record?.workout?.id;
      const continued = savedWorkoutId === fullWorkout.id ? continueSession(fullWorkout, record) : undefined;
      get().subscription?.unsubscribe();
      set({
        ...initialSession,
        ...(continued ?? { ...buildSession(fullWorkout, isWarmupWanted && Boolean(fullWorkout.warmup)), currentIndex: 0 }),
        ...program,
        fullWorkout,
        redo,
        eventHandlers,
        exercisesAlternatives,
        ongoingWorkoutManager,
        differentWorkoutOngoing: Boolean(savedWorkoutId) && savedWorkoutId !== fullWorkout.id,
        isResumable: Boolean(continued),
        lastWorkoutSurvey: fullWorkout.lastWorkoutSurvey,
      });
    },

    reset() {
      latest = {};
      get().subscription?.unsubscribe();
      set(initialSession);
    },

    async startWorkout() {
      get().toggleWorkoutStarted();
      const { ongoingWorkoutManager, fullWorkout, workoutSetIndexes, programLocation, ...session } = get();
      if (!ongoingWorkoutManager || !fullWorkout) return;
      const { programWeekId, weekItemPosition, programId, programTitle } = session;
      try {
        await ongoingWorkoutManager.empty();
        await ongoingWorkoutManager.create({
          workout: fullWorkout,
          programWeekId,
          weekItemPosition,
          programId,
          programTitle,
          location: programLocation,
          workoutSetIndexes,
        });
        await ongoingWorkoutManager.save();
      } catch (error) {
        captureException(error, 'create-ongoing-workout');
      }
    },

    async resumeWorkout({ resumeFromStart, shouldRehydrateTimer = false } = { resumeFromStart: true }) {
      const { differentWorkoutOngoing, ongoingWorkoutManager } = get();
      if (shouldRehydrateTimer && !differentWorkoutOngoing && ongoingWorkoutManager) {
        const lastTimerState = (await readRecord(ongoingWorkoutManager))?.lastTimerState;
        if (lastTimerState) set({ timer: lastTimerState });
      }
      if (resumeFromStart) get().toggleWorkoutStarted();
      else set({ isPaused: false });
    },

    async startWorkoutOver() {
      const { ongoingWorkoutManager, fullWorkout, withWarmup } = get();
      if (!fullWorkout) return;
      await ongoingWorkoutManager?.empty();
      await ongoingWorkoutManager?.save();
      set({ ...buildSession(fullWorkout, withWarmup), currentIndex: 0, isResumable: false });
    },

    toggleWorkoutStarted() {
      const { workout, programId, subscription: previous } = get();
      previous?.unsubscribe();
      const subscription = interval$.subscribe(() => get().onTimeElapsed());
      subscription.add(delay(startDelay()).subscribe(() => void onStartDelayOver(set, get)));
      set({ isStarted: true, startDate: new Date(now()), subscription });
      void logEvent('workout_start', {
        workoutTitle: workout?.translations.title ?? '',
        workoutId: workout?.id ?? '',
        workoutDuration: workout?.actualDuration || workout?.estimatedDuration,
        programId,
      });
    },

    onStart() {
      const { isStarted, getCurrentCircuitExercise, pauseSetTimer } = get();
      if (!isStarted) {
        setKeepAwake(false);
        return;
      }
      const { preventSleepMode, autoLaunchSetTimer } = useSettingsStore.getState();
      if (preventSleepMode) setKeepAwake(true);
      const isTimed = getCurrentCircuitExercise()?.type === CircuitExerciseType.Time;
      if (!isTimed || !autoLaunchSetTimer) pauseSetTimer({ manual: false });
    },

    async updateOngoingWorkout(totalTime) {
      const { ongoingWorkoutManager, workoutSetIndexes, currentIndex, timer, isCompleted } = get();
      // The completion screen has taken the record of a completed session away.
      if (!ongoingWorkoutManager || isCompleted) return;
      set({ lastSavedTimer: timer });
      try {
        await ongoingWorkoutManager.update({
          workoutSetIndexes,
          currentIndex: currentIndex ?? 0,
          lastTimerState: totalTime ?? timer,
        });
        await ongoingWorkoutManager.save();
      } catch (error) {
        captureException(error, 'save-ongoing-workout');
      }
    },
  };
}

/** From here the clocks run, but a time trial waits for her go. */
async function onStartDelayOver(set: SetState, get: GetState): Promise<void> {
  const { workout, subscription, ongoingWorkoutManager, completeWorkout, eventHandlers } = get();
  const duration = workout?.genericWorkout?.timeTrial ? workout.genericWorkout.timeTrialDuration : null;
  if (!duration) {
    // Left during the countdown: the time away has not begun before now.
    set({ isPaused: false, ...(get().goingBackground && { lastRegisteredTime: new Date(now()) }) });
    return;
  }
  const record = ongoingWorkoutManager ? await readRecord(ongoingWorkoutManager) : null;
  if (subscription?.closed) return;
  if ((record?.lastTimerState ?? 0) >= duration * 1000) {
    set({ isPaused: false });
    await completeWorkout({ timeIsOver: true });
  } else {
    eventHandlers?.onTimeTrialStarted?.(duration, () => set({ isPaused: false }));
  }
}
