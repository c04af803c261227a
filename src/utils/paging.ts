interface Page {
  offset: number;
  total: number;
}

/** For `getNextPageParam`: where the next page begins; null after the last one. */
export const nextPage = ({ offset, total }: Page, limit: number) => (offset + limit < total ? { offset: offset + limit } : null);

/** For a list that can move while she reads it: only a page that begins at its end is the last. */
export const nextPageUntilEnd = ({ offset, total }: Page, limit: number) => (offset < total ? { offset: offset + limit } : null);
