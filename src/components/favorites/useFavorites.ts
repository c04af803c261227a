import { type FavoriteType, refreshFavorites } from '@/api/favorites';
import { I18n } from '@/localisation/I18n';
import { useFavoritesStore } from '@/store/modules/favorites';
import { useDialog } from '../dialogs/useDialog';
import { isFavoriteIn, isFavoriteType, toggleFavorite } from './toggleFavorite';

/** Changes favourites: every heart on the screen follows at once, and returns if the backend refuses. */
export function useFavoriteToggles() {
  const { openToast } = useDialog();

  const toggle = async (type: FavoriteType, id: string) => {
    if (!(await toggleFavorite(type, id))) {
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
      if (!isFavoriteType(type)) return;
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
