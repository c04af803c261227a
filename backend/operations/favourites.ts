import type {
  ArticleFiltersType,
  RecipeFiltersType,
  RecipeOrderByType,
  WorkoutFavoriteOrderByType,
  WorkoutFiltersType,
  WorkoutOrderByType,
} from '../../src/definitions/graphql/generated';
import { articles } from '../content/articles';
import { recipes } from '../content/recipes';
import { workouts } from '../content/workouts';
import type { MemberContext } from '../graphql/context';
import { page, sorted } from '../graphql/lists';
import type { Operations } from '../graphql/operations';
import { find } from '../library';
import type { Favourite, FavouriteKind } from '../records';
import { articleView, recipeView } from '../views/reading';
import { workoutView } from '../views/workouts';
import { matchesArticle, matchesRecipe, sortedRecipes } from './reading';
import { matchesWorkout, sortedWorkouts } from './workouts';

type Find<Filters> = {
  limit?: number | null;
  offset?: number | null;
  order?: WorkoutFavoriteOrderByType[] | null;
  filters?: Filters | null;
};

const isFavourite = ({ account }: MemberContext, kind: FavouriteKind, itemId: string) => (favourite: Favourite) =>
  favourite.accountId === account.id && favourite.kind === kind && favourite.itemId === itemId;

/** The member's favourites of one kind, in the order asked for. */
function favouriteItems<T extends { slug: string }>(context: MemberContext, kind: FavouriteKind, records: T[], order: Find<never>['order']) {
  const own = context.data.favourites.filter((favourite) => favourite.accountId === context.account.id && favourite.kind === kind);
  return sorted(own, order, { createdAt: ({ createdAt }) => createdAt }).map(({ itemId }) => find(records, itemId, kind));
}

function add(context: MemberContext, kind: FavouriteKind, records: { slug: string }[], itemId: string) {
  find(records, itemId, kind);
  const { account, data } = context;
  if (!data.favourites.some(isFavourite(context, kind, itemId))) {
    data.favourites.push({ accountId: account.id, kind, itemId, createdAt: new Date().toISOString() });
  }
}

function remove(context: MemberContext, kind: FavouriteKind, itemId: string) {
  const { data } = context;
  const others = data.favourites.filter((favourite) => !isFavourite(context, kind, itemId)(favourite));
  const affectedRows = data.favourites.length - others.length;
  data.favourites = others;
  return { affectedRows };
}

export const favouriteOperations: Operations = {
  members: {
    articleFavorites({ findArticleFavoriteType: query }: { findArticleFavoriteType: Find<ArticleFiltersType> }, context) {
      const found = favouriteItems(context, 'article', articles, query.order).filter((article) => matchesArticle(article, query.filters));
      const list = page(found, query);
      return { ...list, data: list.data.map((article) => ({ articleId: article.slug, article: () => articleView(context, article) })) };
    },

    recipeFavorites(
      { findRecipeFavoriteType: query }: { findRecipeFavoriteType: Find<RecipeFiltersType> & { recipeOrder?: RecipeOrderByType[] } },
      context,
    ) {
      const found = favouriteItems(context, 'recipe', recipes, query.order).filter((recipe) => matchesRecipe(recipe, query.filters));
      const list = page(sortedRecipes(found, query.recipeOrder), query);
      return { ...list, data: list.data.map((recipe) => ({ recipeId: recipe.slug, recipe: () => recipeView(context, recipe) })) };
    },

    workoutFavorites(
      { findWorkoutFavoriteType: query }: { findWorkoutFavoriteType: Find<WorkoutFiltersType> & { workoutOrder?: WorkoutOrderByType[] } },
      context,
    ) {
      const found = favouriteItems(context, 'workout', workouts, query.order).filter((workout) => matchesWorkout(workout, query.filters));
      const list = page(sortedWorkouts(context, found, query.workoutOrder), query);
      return { ...list, data: list.data.map((workout) => ({ workoutId: workout.slug, workout: () => workoutView(context, workout) })) };
    },

    createArticleFavorite({ articleId }: { articleId: string }, context) {
      add(context, 'article', articles, articleId);
      return { articleId, article: () => articleView(context, find(articles, articleId, 'article')) };
    },
    createRecipeFavorite({ recipeId }: { recipeId: string }, context) {
      add(context, 'recipe', recipes, recipeId);
      return { recipeId, recipe: () => recipeView(context, find(recipes, recipeId, 'recipe')) };
    },
    createWorkoutFavorite({ workoutId }: { workoutId: string }, context) {
      add(context, 'workout', workouts, workoutId);
      return { workoutId, workout: () => workoutView(context, find(workouts, workoutId, 'workout')) };
    },

    deleteArticleFavorite: ({ articleId }: { articleId: string }, context) => remove(context, 'article', articleId),
    deleteRecipeFavorite: ({ recipeId }: { recipeId: string }, context) => remove(context, 'recipe', recipeId),
    deleteWorkoutFavorite: ({ workoutId }: { workoutId: string }, context) => remove(context, 'workout', workoutId),
  },
};
