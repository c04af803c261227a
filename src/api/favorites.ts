import {
  AddFavoriteArticleDocument,
  AddFavoriteRecipeDocument,
  AddFavoriteWorkoutDocument,
  DeleteFavoriteArticleDocument,
  DeleteFavoriteRecipeDocument,
  DeleteFavoriteWorkoutDocument,
  GetFavoriteArticlesDocument,
  GetFavoriteRecipesDocument,
  GetFavoriteWorkoutsDocument,
} from '@/definitions/graphql/generated';
import { requestGraphQL } from './graphql';
import { queryClient } from './queryClient';

export type FavoriteType = 'workout' | 'article' | 'recipe';

interface Kind {
  add: (id: string) => Promise<unknown>;
  remove: (id: string) => Promise<unknown>;
  /** The queries that show favourites of this kind. */
  queries: string[];
}

const KINDS: Record<FavoriteType, Kind> = {
  workout: {
    add: (workoutId) => requestGraphQL(AddFavoriteWorkoutDocument, { workoutId }),
    remove: (workoutId) => requestGraphQL(DeleteFavoriteWorkoutDocument, { workoutId }),
    // Not the list of her favourites: a workout that loses its heart leaves it without a request, others come as she returns.
    queries: ['GetMostRecentWorkoutHistory'],
  },
  article: {
    add: (articleId) => requestGraphQL(AddFavoriteArticleDocument, { articleId }),
    remove: (articleId) => requestGraphQL(DeleteFavoriteArticleDocument, { articleId }),
    queries: ['GetFavoriteArticlesDetails', 'GetFavoriteArticlesCount'],
  },
  recipe: {
    add: (recipeId) => requestGraphQL(AddFavoriteRecipeDocument, { recipeId }),
    remove: (recipeId) => requestGraphQL(DeleteFavoriteRecipeDocument, { recipeId }),
    queries: ['GetFavoriteRecipesDetails', 'GetFavoriteRecipesCount'],
  },
};

export const addFavorite = (type: FavoriteType, id: string) => KINDS[type].add(id);
export const removeFavorite = (type: FavoriteType, id: string) => KINDS[type].remove(id);

/** The screens that list favourites of this kind fetch them again; a paged list has a key of its own. */
export const refreshFavorites = (type: FavoriteType) =>
  queryClient.invalidateQueries({
    predicate: ({ queryKey: [name] }) => KINDS[type].queries.includes(String(name).replace(/\.infinite$/, '')),
  });

/** The ids of everything that the member marked with a heart. */
export async function fetchFavorites() {
  const [{ workoutFavorites }, { articleFavorites }, { recipeFavorites }] = await Promise.all([
    requestGraphQL(GetFavoriteWorkoutsDocument),
    requestGraphQL(GetFavoriteArticlesDocument),
    requestGraphQL(GetFavoriteRecipesDocument),
  ]);
  return {
    workoutIds: workoutFavorites.data.map(({ workoutId }) => workoutId),
    articleIds: articleFavorites.data.map(({ articleId }) => articleId),
    recipeIds: recipeFavorites.data.map(({ recipeId }) => recipeId),
  };
}
