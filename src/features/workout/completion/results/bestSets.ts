import type { CircuitExerciseType } from '@/definitions/graphql/generated';
import type { UnitSystem } from '@/store/modules/userSettings';
import type { DoneSet, ExerciseRecord } from '../../workoutSession';
import { formatBestSet } from '../completionSummary';

interface DoneExercise {
  sets: DoneSet[];
  exerciseType: CircuitExerciseType;
  /** Her bests before this workout. */
  record?: ExerciseRecord;
  /** The member's. */
  unitSystem: UnitSystem;
}

/** A hundredth, less what gets lost in a sum. */
const SMALLEST_STEP = 0.0099;

/** A first time has nothing to beat. And a backend can keep 9.7 kg as 9.69999981: that is no record the next time. */
const beats = (value: number, best?: number | null) => Boolean(best) && value - best! > SMALLEST_STEP;

/** The set with the most repetitions and the one with the heaviest weight, once when they look the same. */
export function findBestSets({ sets, exerciseType, record, unitSystem }: DoneExercise) {
  const [byScore] = [...sets].sort((one, other) => other.scored - one.scored || other.weight - one.weight);
  const [byWeight] = [...sets].sort((one, other) => other.weight - one.weight || other.scored - one.scored);
  if (!byScore || !byWeight) return { values: [], isPersonalRecord: false };

  const isMostEver = beats(byScore.scored, record?.maxScored?.scored);
  const isHeaviestEver = beats(byWeight.weight, record?.maxWeight?.weight);
  const isPersonalRecord = isMostEver || isHeaviestEver;
  const [most, heaviest] = [byScore, byWeight].map((set) => formatBestSet(set, exerciseType, unitSystem));
  const values =
    most === heaviest
      ? [{ text: most, isHighlighted: isPersonalRecord }]
      : [
          { text: most, isHighlighted: isMostEver },
          { text: heaviest, isHighlighted: isHeaviestEver },
        ];
  return { values, isPersonalRecord };
}
