import {
  GetFavoriteArticlesDocument,
  GetFavoriteRecipesDocument,
  GetFavoriteWorkoutsDocument,
} from '../definitions/graphql/generated';
import { requestGraphQL } from './graphql';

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
