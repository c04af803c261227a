import { CircuitExerciseType } from '@/definitions/graphql/generated';
import { isPossible } from '@/definitions/limits';
import { isOpenEnded } from './repetitions';
import type {
  CircuitEntry,
  DoneSet,
  Exercise,
  ExerciseHistoryInput,
  ExerciseSet,
  FullWorkout,
  SetHistoryValues,
  SetIndexes,
  SetPosition,
} from './sessionState';

const byPosition = <T extends { position: number }>(list: T[]): T[] =>
  [...list].sort((one, other) => one.position - other.position);

/** Circuits, their exercises and their sets as they are played; the backend sends them in any order. */
export function sortCircuits(circuits?: CircuitEntry[] | null): CircuitEntry[] {
  return byPosition(circuits ?? []).map((entry) => ({
    ...entry,
    circuit: {
      ...entry.circuit,
      circuitExercises: byPosition(entry.circuit.circuitExercises).map((slot) => ({
        ...slot,
        sets: byPosition(slot.sets),
      })),
    },
  }));
}

/** The played workout: the circuits of the warm-up first when it takes part, then its own. */
export function buildWorkoutFromFullWorkout(fullWorkout: FullWorkout, withWarmup: boolean): FullWorkout {
  const warmup = withWarmup ? sortCircuits(fullWorkout.warmup?.circuits) : [];
  return { ...fullWorkout, circuits: [...warmup, ...sortCircuits(fullWorkout.circuits)] };
}

export const countWarmupCircuits = (fullWorkout?: FullWorkout) => fullWorkout?.warmup?.circuits.length ?? 0;

/** The play order: round by round, the first set of every exercise of a circuit, then the second. */
export function buildWorkoutSetIndexes(workout: FullWorkout, fullWorkout: FullWorkout, withWarmup: boolean): SetIndexes[] {
  const warmupCircuits = withWarmup ? countWarmupCircuits(fullWorkout) : 0;
  return workout.circuits.flatMap(({ circuit: { circuitExercises } }, circuitIndex) => {
    const rounds = Math.max(0, ...circuitExercises.map(({ sets }) => sets.length));
    return Array.from({ length: rounds }, (_, exerciseSetIndex) =>
      circuitExercises.flatMap(({ sets }, circuitExerciseIndex): SetIndexes[] => {
        const set = sets[exerciseSetIndex];
        if (!set) return [];
        const history = { weight: 0, scored: set.reps };
        const warmup = circuitIndex < warmupCircuits;
        return [{ circuitIndex, circuitExerciseIndex, exerciseSetIndex, completed: false, warmup, history }];
      }),
    ).flat();
  });
}

type SlotPosition = Omit<SetPosition, 'exerciseSetIndex'>;

/** Both are sets of one exercise, at its place in the workout. */
export const isSameSlot = (one?: SlotPosition, other?: SlotPosition) =>
  one !== undefined && one.circuitIndex === other?.circuitIndex && one.circuitExerciseIndex === other.circuitExerciseIndex;

export const isSameSet = (one?: SetPosition, other?: SetPosition) =>
  isSameSlot(one, other) && one?.exerciseSetIndex === other?.exerciseSetIndex;

/** -1 when the list has no such set. */
export const getSetIndexesIndexFromSetIndexes = (set: SetPosition, setIndexes: SetIndexes[]): number =>
  setIndexes.findIndex((entry) => isSameSet(entry, set));

const countSets = (circuits: CircuitEntry[]) =>
  circuits.flatMap(({ circuit }) => circuit.circuitExercises).reduce((total, { sets }) => total + sets.length, 0);

export function getWorkoutTotalNumberOfSets(workout: FullWorkout, fullWorkout: FullWorkout) {
  return {
    workoutTotalNumberOfSets: countSets(workout.circuits),
    workoutTotalNumberOfSetsExcludingWarmup: countSets(fullWorkout.circuits),
  };
}

interface FinishedSession {
  /** As fetched, not as played. */
  completedWorkout: FullWorkout;
  completedSetIndexes: SetIndexes[];
  exercisesAlternatives: Record<string, Exercise>;
}

/** A single number that can't be, such as 7000 kg, would have the backend refuse the whole workout. */
const orZero = (name: 'weight' | 'scored', value: number) => (isPossible(name, value) ? value : 0);

/** What she did in a completed set. The 1 that marks an open set is no number of hers: without one it counts as 0. */
export function getDone(set: ExerciseSet, { weight, scored, isScoreEntered }: SetHistoryValues): DoneSet {
  const isUncounted = isOpenEnded(set) && !isScoreEntered;
  return {
    weight: orZero('weight', weight),
    scored: isUncounted ? 0 : orZero('scored', scored),
    ...(isUncounted && { isUncounted }),
  };
}

/** What the backend records of a session: the completed sets of each exercise, without the warm-up. */
export function prepareExerciseHistoryForAPI(session: FinishedSession): ExerciseHistoryInput[] {
  const { completedWorkout, completedSetIndexes, exercisesAlternatives } = session;
  const withWarmup = completedSetIndexes.some(({ warmup }) => warmup);
  const { circuits } = buildWorkoutFromFullWorkout(completedWorkout, withWarmup);
  const histories = new Map<string, ExerciseHistoryInput>();

  for (const { circuitIndex, circuitExerciseIndex, exerciseSetIndex, completed, warmup, history } of completedSetIndexes) {
    if (!completed || warmup) continue;
    const { id, type, exercise, sets } = circuits[circuitIndex].circuit.circuitExercises[circuitExerciseIndex];
    const { weight, scored } = getDone(sets[exerciseSetIndex], history);
    // Not the slot's id: the same circuit can stand twice in a workout.
    const place = `${circuitIndex} ${circuitExerciseIndex}`;
    const exerciseHistory = histories.get(place) ?? {
      circuitExercisesId: id,
      exerciseId: (exercisesAlternatives[id] ?? exercise).id,
      position: histories.size,
      setHistories: [],
      type,
    };
    histories.set(place, exerciseHistory);
    exerciseHistory.setHistories.push({ weight, scored, position: exerciseSetIndex });
  }
  return [...histories.values()];
}

/** Timed exercises count seconds, not repetitions. */
export function getTotalRepsFromExerciseHistory(
  histories: { type: CircuitExerciseType; setHistories: { scored?: number | null }[] }[],
): number {
  return histories
    .filter(({ type }) => type !== CircuitExerciseType.Time)
    .flatMap(({ setHistories }) => setHistories)
    .reduce((total, { scored }) => total + (scored ?? 0), 0);
}
