import { isXLWidth } from '../../../components/theme/metrics';

/** Recipes a page: wide screens show two columns. */
export const LIMIT = isXLWidth ? 20 : 10;

interface Page {
  offset: number;
  total: number;
}

/** The list ends with a page that reaches its total. */
export const getNextOffset = ({ offset, total }: Page, limit = LIMIT) => (offset < total ? { offset: offset + limit } : null);
