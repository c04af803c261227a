import { isSearchable, SearchOverlay } from '@/components/filterableList/SearchOverlay';
import { I18n } from '@/localisation/I18n';
import { LIMIT } from '../lists/limit';
import { useFetchedRecipes } from '../lists/useFetchedRecipes';

/** What she finds while she searches the recipes. */
export function RecipeOverlayList({ textSearch = '' }: { textSearch?: string }) {
  const enabled = isSearchable(textSearch);
  const list = useFetchedRecipes({ base: { title: textSearch.toLowerCase() }, limit: LIMIT, enabled });
  return (
    <SearchOverlay
      {...list}
      enabled={enabled}
      emptyTitle={I18n.t('recipe.search.emptyTitle')}
      emptyMessage={I18n.t('recipe.search.emptyMessage')}
    />
  );
}
