import { toMinutes } from '../dialogs/tracking/clockTexts';

interface Range {
  targetMin: number;
  targetMax: number;
}

/** Two minutes and more are told in minutes. */
export const checkIfDisplayInMinutes = (seconds: number) => seconds >= 120;

/** "8" or "8-12" */
export const formatRange = (least: number | string, greatest: number | string) =>
  least === greatest ? String(least) : `${least}-${greatest}`;

/** "45", "30-45", or in minutes "2-2.5": the shorter time chooses the unit of both. */
export function overlyComplexFunctionToDisplayTimeExerciseDurations({ targetMin, targetMax }: Range): string {
  if (!checkIfDisplayInMinutes(targetMin)) return formatRange(targetMin, targetMax);
  return targetMin === targetMax ? toMinutes(targetMin) : `${toMinutes(targetMin)}-${toMinutes(targetMax)}`;
}
