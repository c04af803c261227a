import { addFavorite, type FavoriteType, removeFavorite } from '@/api/favorites';
import { currentSession } from '@/api/memberSession';
import { type FavoritesState, useFavoritesStore } from '@/store/modules/favorites';

const STORED = {
  workout: { ids: 'workoutIds', add: 'addFavoriteWorkout', remove: 'removeFavoriteWorkout' },
  article: { ids: 'articleIds', add: 'addFavoriteArticle', remove: 'removeFavoriteArticle' },
  recipe: { ids: 'recipeIds', add: 'addFavoriteRecipe', remove: 'removeFavoriteRecipe' },
} as const;

export const isFavoriteType = (type: string): type is FavoriteType => type in STORED;

/** For selecting from the store, so that one heart redraws and not all of them. */
export function isFavoriteIn(favorites: FavoritesState, id: string, type: FavoriteType = 'workout'): boolean {
  // A saved state can lack the list.
  return (favorites[STORED[type]?.ids] as string[] | null | undefined)?.includes(id) ?? false;
}

/** By session and item: the presses that the backend is being told of. */
const underway = new Map<string, Promise<boolean>>();

/**
 * Turns a heart at once and tells the backend, one press of an item after the other. Answers false when the backend
 * doesn't take the last one: the heart has gone back.
 */
export function toggleFavorite(type: FavoriteType, id: string): Promise<boolean> {
  const session = currentSession();
  const isShown = () => isFavoriteIn(useFavoritesStore.getState(), id, type);
  const show = (isFavorite: boolean) => useFavoritesStore.getState()[STORED[type][isFavorite ? 'add' : 'remove']](id);

  async function tell(isStored: boolean): Promise<boolean> {
    let isKnown = true;
    while (session.isCurrent && (!isKnown || isShown() !== isStored)) {
      const isWanted = isShown();
      try {
        await (isWanted ? addFavorite : removeFavorite)(type, id);
        isStored = isWanted;
        isKnown = true;
      } catch {
        // The hearts on this phone are somebody else's by now.
        if (!session.isCurrent) break;
        if (isShown() === isWanted) {
          show(isStored);
          return false;
        }
        // It can have arrived all the same: what she has pressed since is told in any case.
        isKnown = false;
      }
    }
    return true;
  }

  const wasShown = isShown();
  show(!wasShown);
  const item = `${session.turn} ${type} ${id}`;
  const telling = underway.get(item) ?? tell(wasShown).finally(() => underway.delete(item));
  underway.set(item, telling);
  return telling;
}
