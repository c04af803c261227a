import { listOf, partOf, read, text, type Schema } from '@/platform/schema';

export interface ExploreArticleTranslation {
  locale: string;
  label: string;
  title: string;
  /** HTML. */
  excerpt: string;
  workoutsListTitle: string;
}

/** An article that the editors show on the discover page. */
export interface ExploreArticleEntry {
  articleId: string;
  imageUrl: string;
  backgroundColor: string;
  /** These go with it. */
  workoutIds: string[];
  translations: Partial<ExploreArticleTranslation>[];
}

const translation = partOf<ExploreArticleTranslation>({
  locale: text,
  label: text,
  title: text,
  excerpt: text,
  workoutsListTitle: text,
});
// An entry that doesn't fit leaves its place empty: the places have their order.
const entries: Schema<Partial<ExploreArticleEntry>[]> = listOf(
  partOf<ExploreArticleEntry>({
    articleId: text,
    imageUrl: text,
    backgroundColor: text,
    workoutIds: listOf(text),
    translations: listOf(translation),
  }),
);

function parse(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}

/** The editors write this text by hand: what can't be read counts as absent. */
export const readExploreArticles = (json = '') => read(entries, parse(json)) ?? [];
