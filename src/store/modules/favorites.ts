import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { savedAs } from '../persistence';

type Ids = string[];

/** The ids of everything with a heart, so that every heart shows its state without a request. */
export interface FavoritesState {
  workoutIds: Ids;
  articleIds: Ids;
  recipeIds: Ids;

  setFavoriteWorkouts: (ids?: Ids) => void;
  setFavoriteArticles: (ids?: Ids) => void;
  setFavoriteRecipes: (ids?: Ids) => void;
  addFavoriteWorkout: (id: string) => void;
  addFavoriteArticle: (id: string) => void;
  addFavoriteRecipe: (id: string) => void;
  removeFavoriteWorkout: (id: string) => void;
  removeFavoriteArticle: (id: string) => void;
  removeFavoriteRecipe: (id: string) => void;
}

const without = (ids: Ids, id: string) => ids.filter((other) => other !== id);

export const useFavoritesStore = create<FavoritesState>()(
  persist(
    (set) => ({
      workoutIds: [],
      articleIds: [],
      recipeIds: [],

      setFavoriteWorkouts: (workoutIds = []) => set({ workoutIds }),
      setFavoriteArticles: (articleIds = []) => set({ articleIds }),
      setFavoriteRecipes: (recipeIds = []) => set({ recipeIds }),
      addFavoriteWorkout: (id) => set(({ workoutIds }) => ({ workoutIds: [...workoutIds, id] })),
      addFavoriteArticle: (id) => set(({ articleIds }) => ({ articleIds: [...articleIds, id] })),
      addFavoriteRecipe: (id) => set(({ recipeIds }) => ({ recipeIds: [...recipeIds, id] })),
      removeFavoriteWorkout: (id) => set(({ workoutIds }) => ({ workoutIds: without(workoutIds, id) })),
      removeFavoriteArticle: (id) => set(({ articleIds }) => ({ articleIds: without(articleIds, id) })),
      removeFavoriteRecipe: (id) => set(({ recipeIds }) => ({ recipeIds: without(recipeIds, id) })),
    }),
    savedAs<FavoritesState>({ name: 'favoritesStorage', version: 1 }),
  ),
);
