import { addFavorite, type FavoriteType, refreshFavorites, removeFavorite } from '@/api/favorites';
import { currentSession } from '@/api/memberSession';
import { I18n } from '@/localisation/I18n';
import { type FavoritesState, useFavoritesStore } from '@/store/modules/favorites';
import { useDialog } from '../dialogs/useDialog';

const STORED = {
  workout: { ids: 'workoutIds', add: 'addFavoriteWorkout', remove: 'removeFavoriteWorkout' },
  article: { ids: 'articleIds', add: 'addFavoriteArticle', remove: 'removeFavoriteArticle' },
  recipe: { ids: 'recipeIds', add: 'addFavoriteRecipe', remove: 'removeFavoriteRecipe' },
} as const;

/** For selecting from the store, so that one heart redraws and not all of them. */
export function isFavoriteIn(favorites: FavoritesState, id: string, type: FavoriteType = 'workout'): boolean {
  // A saved state can lack the list.
  return (favorites[STORED[type]?.ids] as string[] | null | undefined)?.includes(id) ?? false;
}

/** Changes favourites: every heart on the screen follows at once, and returns if the backend refuses. */
export function useFavoriteToggles() {
  const { openToast } = useDialog();

  const toggle = async (type: FavoriteType, id: string) => {
    const favorites = useFavoritesStore.getState();
    const wasFavorite = isFavoriteIn(favorites, id, type);
    const add = favorites[STORED[type].add];
    const remove = favorites[STORED[type].remove];

    const session = currentSession();
    (wasFavorite ? remove : add)(id);
    try {
      await (wasFavorite ? removeFavorite : addFavorite)(type, id);
    } catch {
      // The hearts on this phone are somebody else's by now.
      if (!session.isCurrent) return;
      (wasFavorite ? add : remove)(id);
      openToast({ toastProps: { type: 'warning', message: I18n.t('app.favoriteError') }, toastDuration: 3000 });
    }
    // What was fetched while the change was on its way can be without it.
    await refreshFavorites(type);
  };

  return {
    toggleWorkoutFavorite: (id: string) => void toggle('workout', id),
    toggleArticleFavorite: (id: string) => void toggle('article', id),
    toggleRecipeFavorite: (id: string) => void toggle('recipe', id),
    /** Toggles, and refreshes the lists of favourites without waiting for the backend's answer. */
    switchFavoriteState: async (id: string, type: FavoriteType) => {
      if (!(type in STORED)) return;
      void toggle(type, id);
      await refreshFavorites(type);
    },
  };
}

/** The toggles, and `isFavorite` for screens that show the state of several things. */
export function useFavorites() {
  const favorites = useFavoritesStore();
  return {
    ...useFavoriteToggles(),
    isFavorite: (id: string, type?: FavoriteType) => isFavoriteIn(favorites, id, type),
  };
}
