import { isXLWidth } from '@/components/theme/metrics';

/** Recipes a page: wide screens show two columns. */
export const LIMIT = isXLWidth ? 20 : 10;
