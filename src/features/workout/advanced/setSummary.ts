import { CircuitExerciseType } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import { isNumber, roundToOneDecimal } from '@/utils/numbers';
import type { SetInitialValues } from '../dialogs/tracking/setValues';
import type { CircuitExercise } from '../workoutSession';
import { checkIfDisplayInMinutes, formatRange, overlyComplexFunctionToDisplayTimeExerciseDurations } from './timeTargets';

/** "3 sets", "10-12 reps" and "20kg"; all absent for an exercise without sets. */
export interface SetInfo {
  sets?: string;
  repsOrSecs?: string;
  /** Empty when there is none. */
  weight?: string;
}

export const isExerciseToFailure = ({ sets }: Pick<CircuitExercise, 'sets'>) =>
  sets.length > 0 && sets.every(({ toFailure }) => toFailure);

const readWholeNumbers = (texts: string[]) => texts.map((text) => parseInt(text, 10)).filter(isNumber);

function summariseScores({ type, sets }: Pick<CircuitExercise, 'type' | 'sets'>, values: SetInitialValues[]) {
  const first = parseInt(values[0].scored, 10);
  if (!first) return undefined;
  if (isExerciseToFailure({ sets })) return I18n.t('workoutV2.toFailureLabel');

  const scores = readWholeNumbers(values.map(({ scored }) => scored));
  const [least, greatest] = [Math.min(...scores), Math.max(...scores)];
  if (type !== CircuitExerciseType.Time) {
    return `${formatRange(least, greatest)} ${I18n.t(first > 1 ? 'workout.reps2' : 'workout.rep')}`;
  }
  const duration = overlyComplexFunctionToDisplayTimeExerciseDurations({ targetMin: least, targetMax: greatest });
  const unit = checkIfDisplayInMinutes(least) ? 'global.duration.minuteAbbreviated' : 'global.duration.secondAbbreviated';
  return `${duration} ${I18n.t(unit)}`.toLowerCase();
}

function summariseWeights(values: SetInitialValues[], weightUnit: string) {
  const weights = values.map(({ weight }) => roundToOneDecimal(parseFloat(weight))).filter((weight) => weight > 0);
  if (weights.length === 0) return '';
  return formatRange(`${Math.min(...weights)}${weightUnit}`, `${Math.max(...weights)}${weightUnit}`);
}

export function summariseSets(
  circuitExercise: Pick<CircuitExercise, 'type' | 'sets'>,
  values: SetInitialValues[],
  weightUnit: string,
): SetInfo {
  if (values.length === 0) return {};
  return {
    sets: `${values.length} ${I18n.t(values.length > 1 ? 'workout.sets' : 'workout.set')}`,
    repsOrSecs: summariseScores(circuitExercise, values),
    weight: summariseWeights(values, weightUnit),
  };
}
