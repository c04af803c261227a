import { buildWorkoutFromFullWorkout } from './playOrder';
import type { FullWorkout, SetIndexes, SetPosition } from './sessionState';
import { findOpenSet } from './queries';

/** A played workout with its play order. */
interface PlayedList {
  workout: FullWorkout;
  workoutSetIndexes: SetIndexes[];
}

/** From a fetched workout and the play order that was made of it. */
export function toPlayedList(fullWorkout: FullWorkout, workoutSetIndexes: SetIndexes[]): PlayedList {
  const withWarmup = workoutSetIndexes.some(({ warmup }) => warmup);
  return { workout: buildWorkoutFromFullWorkout(fullWorkout, withWarmup), workoutSetIndexes };
}

/** A set by what it is and not by where it stands: places shift with the warm-up and with edits of the workout. */
function identify({ circuits }: FullWorkout, position: SetPosition) {
  const circuit = circuits[position.circuitIndex];
  const slot = circuit?.circuit.circuitExercises[position.circuitExerciseIndex];
  const set = slot?.sets[position.exerciseSetIndex];
  return set && { key: [circuit.id, slot.id, slot.exercise.id, set.id].join(' '), reps: set.reps };
}

/** Takes what was done and logged over to a newly built play order; a later list wins. */
export function keepProgress(from: PlayedList[], { workout, workoutSetIndexes }: PlayedList): SetIndexes[] {
  const done = new Map<string, SetIndexes & { reps: number }>();
  for (const list of from) {
    for (const entry of list.workoutSetIndexes) {
      const set = identify(list.workout, entry);
      if (set) done.set(set.key, { ...entry, reps: set.reps });
    }
  }
  return workoutSetIndexes.map((entry) => {
    const known = done.get(identify(workout, entry)?.key ?? '');
    if (!known) return entry;
    // An open set that she has not touched follows the plan, which can have changed.
    const isPlanned = !known.completed && !known.history.isScoreEntered && known.history.scored === known.reps;
    const history = { ...known.history, ...(isPlanned && { scored: entry.history.scored }) };
    return { ...entry, completed: known.completed, history };
  });
}

/** Where the session goes on in a newly built play order: in the same set, or in the next open one when it is done. */
export function findPosition(from: PlayedList, currentIndex: number, { workout, workoutSetIndexes }: PlayedList): number {
  const current = from.workoutSetIndexes[currentIndex];
  const key = current && identify(from.workout, current)?.key;
  const same = key ? workoutSetIndexes.findIndex((entry) => identify(workout, entry)?.key === key) : -1;
  if (same >= 0 && !workoutSetIndexes[same].completed) return same;
  const open = findOpenSet(workoutSetIndexes, same);
  return open >= 0 ? open : Math.max(0, same);
}
