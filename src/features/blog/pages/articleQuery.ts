import type { ArticleFiltersType } from '../../../definitions/graphql/generated';

/** One kind of filter, however many categories she chose. */
export const countArticleFilters = ({ categoriesIds }: ArticleFiltersType): number => (categoriesIds?.length ? 1 : 0);

/** The server's list ends with an empty page. */
export const nextPage = ({ offset, total }: { offset: number; total: number }, limit: number) =>
  offset < total ? { offset: offset + limit } : undefined;
