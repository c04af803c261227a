import { requestGraphQL } from '../../../api/graphql';
import { FavoriteList } from '../../../components/filterableList/FavoriteList';
import { useListFilters } from '../../../components/filterableList/useListFilters';
import { useModal } from '../../../components/modals/useModal';
import {
  GetFavoriteArticlesCountDocument,
  useInfiniteGetFavoriteArticlesDetailsQuery,
  type ArticleFiltersType,
} from '../../../definitions/graphql/generated';
import { I18n } from '../../../localisation/I18n';
import { useFavoritesStore } from '../../../store/modules/favorites';
import { ArticleRecipeItem } from '../ArticleRecipeItem';
import { ArticlesFilters } from '../ArticlesFilters';
import { EmptyListItem } from '../EmptyListItem';
import { countArticleFilters, nextPage } from './articleQuery';

const LIMIT = 10;

/** The articles she marked with a heart. */
export function BlogFavoriteTab({ active }: { active: boolean }) {
  const favoriteIds = useFavoritesStore((favorites) => favorites.articleIds);
  const { filters, applyFilters, resetAtOnce } = useListFilters<ArticleFiltersType>({});
  const query = useInfiniteGetFavoriteArticlesDetailsQuery(
    { limit: LIMIT, filters },
    { enabled: active, getNextPageParam: ({ articleFavorites }) => nextPage(articleFavorites, LIMIT) },
  );
  const { openModal } = useModal();

  const received = query.data?.pages.flatMap(({ articleFavorites }) => articleFavorites.data) ?? [];
  const openFilters = () =>
    openModal({
      ModalComponent: ArticlesFilters,
      modalProps: {
        initialFilters: filters,
        onChange: async (selection: ArticleFiltersType) => {
          if (countArticleFilters(selection) === 0) return null;
          const variables = { limit: LIMIT, filters: selection };
          return (await requestGraphQL(GetFavoriteArticlesCountDocument, variables)).articleFavorites.total;
        },
        onConfirm: (selection: ArticleFiltersType) => applyFilters(selection),
      },
      position: 'bottom',
    });

  return (
    <FavoriteList
      query={query}
      // A heart taken away anywhere takes its article out of the list at once.
      items={received.filter(({ articleId }) => favoriteIds.includes(articleId))}
      favoritesCount={favoriteIds.length}
      renderItem={({ article }) => <ArticleRecipeItem type="article" article={article} />}
      keyExtractor={({ articleId }) => articleId}
      activeFiltersCount={countArticleFilters(filters)}
      onPressFilter={openFilters}
      onPressResetFilters={resetAtOnce}
      empty={received.length > 0 ? undefined : <NoFavorites hasFavorites={favoriteIds.length > 0} />}
    />
  );
}

function NoFavorites({ hasFavorites }: { hasFavorites: boolean }) {
  if (hasFavorites) return <EmptyListItem title={I18n.t('blog.list.notFoundTitle')} text={I18n.t('blog.list.notFoundMessage')} />;
  return <EmptyListItem title={I18n.t('blog.favorites.noFavoritesTitle')} text={I18n.t('blog.favorites.noFavoritesText')} />;
}
