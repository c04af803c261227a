import { isNumber } from '@/utils/numbers';

/** "3-4", "3" */
export const formatRange = (from?: number | null, to?: number | null) => [...new Set([from, to])].filter(isNumber).join('-');

/** A longer end only: "20-40 min", "30 min"; "-" when nothing is known. */
export function getRangeLabel(min?: number | null, max?: number | null, unit = '') {
  const range = formatRange(min || undefined, max && max > (min ?? 0) ? max : undefined);
  return range ? range + unit : '-';
}
