import {
  GetFavoriteArticlesDetailsDocument,
  GetFavoriteArticlesDocument,
  GetFavoriteRecipesDetailsDocument,
  GetFavoriteRecipesDocument,
  GetFavoriteWorkoutsDetailsDocument,
  GetFavoriteWorkoutsDocument,
} from '../definitions/graphql/generated';
import { requestGraphQL } from './graphql';

interface List<Entry> {
  total: number;
  data: Entry[];
}

const PAGE_SIZE = 50;

/** The backend can answer its first page only: fetches what follows, so that no heart stays empty. */
async function complete<Entry>(
  first: List<Entry>,
  fetchPage: (page: { limit: number; offset: number }) => Promise<List<Entry>>,
): Promise<Entry[]> {
  const entries = [...first.data];
  while (entries.length < first.total) {
    const { data } = await fetchPage({ limit: PAGE_SIZE, offset: entries.length });
    if (data.length === 0) break;
    entries.push(...data);
  }
  return entries;
}

async function fetchWorkoutIds(): Promise<string[]> {
  const { workoutFavorites } = await requestGraphQL(GetFavoriteWorkoutsDocument);
  const entries = await complete<{ workoutId: string }>(
    workoutFavorites,
    async (page) => (await requestGraphQL(GetFavoriteWorkoutsDetailsDocument, page)).workoutFavorites,
  );
  return entries.map(({ workoutId }) => workoutId);
}

async function fetchArticleIds(): Promise<string[]> {
  const { articleFavorites } = await requestGraphQL(GetFavoriteArticlesDocument);
  const entries = await complete<{ articleId: string }>(
    articleFavorites,
    async (page) => (await requestGraphQL(GetFavoriteArticlesDetailsDocument, page)).articleFavorites,
  );
  return entries.map(({ articleId }) => articleId);
}

async function fetchRecipeIds(): Promise<string[]> {
  const { recipeFavorites } = await requestGraphQL(GetFavoriteRecipesDocument);
  const entries = await complete<{ recipeId: string }>(
    recipeFavorites,
    async (page) => (await requestGraphQL(GetFavoriteRecipesDetailsDocument, page)).recipeFavorites,
  );
  return entries.map(({ recipeId }) => recipeId);
}

/** The ids of everything that the member marked with a heart. */
export async function fetchFavorites() {
  const [workoutIds, articleIds, recipeIds] = await Promise.all([
    fetchWorkoutIds(),
    fetchArticleIds(),
    fetchRecipeIds(),
  ]);
  return { workoutIds, articleIds, recipeIds };
}
