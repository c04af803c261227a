import type { CircuitExerciseType } from '@/definitions/graphql/generated';
import type { UnitSystem } from '@/store/modules/userSettings';
import { userUnitToKilos } from '@/utils/units';
import type { SetInitialValues } from '../../dialogs/tracking/setValues';
import type { ExerciseRecord } from '../../workoutSession';
import { formatBestSet } from '../completionSummary';

/** Five characters fit into the field; an emptied one is no weight. */
export const convertWeightToKilos = (weight: string, unitSystem: UnitSystem) =>
  userUnitToKilos(parseFloat(weight.slice(0, 5)) || 0, unitSystem);

export const readScore = (scored: string) => parseInt(scored, 10) || 0;

interface DoneExercise {
  setValues: SetInitialValues[];
  exerciseType: CircuitExerciseType;
  /** Her bests before this workout. */
  record?: ExerciseRecord;
  /** The member's. */
  unitSystem: UnitSystem;
}

/** The set with the most repetitions and the one with the heaviest weight, once when they look the same. */
export function findBestSets({ setValues, exerciseType, record, unitSystem }: DoneExercise) {
  const sets = setValues.map(({ weight, scored }) => ({
    weight: convertWeightToKilos(weight, unitSystem),
    scored: readScore(scored),
    texts: `${scored}/${weight}`,
  }));
  const [byScore] = [...sets].sort((one, other) => other.scored - one.scored || other.weight - one.weight);
  const [byWeight] = [...sets].sort((one, other) => other.weight - one.weight || other.scored - one.scored);
  if (!byScore || !byWeight) return { values: [], isPersonalRecord: false };

  const describe = (set: typeof byScore, isHighlighted: boolean) => ({
    text: formatBestSet(set, exerciseType, unitSystem),
    isHighlighted,
  });
  // A first time has nothing to beat.
  const beats = (value: number, best?: number | null) => Boolean(best) && value > best!;
  const isMostEver = beats(byScore.scored, record?.maxScored?.scored);
  const isHeaviestEver = beats(byWeight.weight, record?.maxWeight?.weight);
  const values =
    byScore.texts === byWeight.texts
      ? [describe(byScore, isMostEver || isHeaviestEver)]
      : [describe(byScore, isMostEver), describe(byWeight, isHeaviestEver)];
  return { values, isPersonalRecord: isMostEver || isHeaviestEver };
}
