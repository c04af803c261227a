import { isNumber } from '@/utils/numbers';

/** "3-4", "3" */
export const formatRange = (from?: number | null, to?: number | null) => [...new Set([from, to])].filter(isNumber).join('-');

/** A longer end only: "20-40", "30"; "-" when nothing is known. */
export const getRangeLabel = (min?: number | null, max?: number | null) =>
  formatRange(min, isNumber(max) && max > (min ?? 0) ? max : undefined) || '-';
