import { useRef } from 'react';
import type { FlatList } from 'react-native';

import { requestGraphQL } from '../../../api/graphql';
import { isSearchable, SearchOverlay } from '../../../components/filterableList/SearchOverlay';
import { useListFilters } from '../../../components/filterableList/useListFilters';
import { useModal } from '../../../components/modals/useModal';
import {
  GetArticlesCountDocument,
  useInfiniteGetArticlesQuery,
  type ArticleFieldsFragment,
  type ArticleFiltersType,
} from '../../../definitions/graphql/generated';
import { I18n } from '../../../localisation/I18n';
import { logEvent } from '../../../utils/analytics';
import { ArticleRecipeItem } from '../ArticleRecipeItem';
import { ArticlesFilters } from '../ArticlesFilters';
import { countArticleFilters, nextPage } from './articleQuery';

const LIMIT = 10;

/** The articles whose title holds what she types. */
export function ArticleOverlayList({ textSearch }: { textSearch: string }) {
  const { filters, applyFilters, resetFilters, isResetting } = useListFilters<ArticleFiltersType>({});
  const enabled = isSearchable(textSearch);
  const getVariables = (selection: ArticleFiltersType) => ({
    limit: LIMIT,
    filters: { ...selection, title: textSearch.toLowerCase() },
  });
  const query = useInfiniteGetArticlesQuery(getVariables(filters), {
    enabled,
    getNextPageParam: ({ articles }) => nextPage(articles, LIMIT),
  });
  const list = useRef<FlatList<ArticleFieldsFragment>>(null);
  const { openModal } = useModal();

  const openFilters = () => {
    openModal({
      ModalComponent: ArticlesFilters,
      modalProps: {
        initialFilters: filters,
        onChange: async (selection: ArticleFiltersType) => {
          if (countArticleFilters(selection) === 0) return null;
          return (await requestGraphQL(GetArticlesCountDocument, getVariables(selection))).articles.total;
        },
        onConfirm: (selection: ArticleFiltersType) =>
          applyFilters(selection, () => list.current?.scrollToOffset({ offset: 0 })),
      },
      position: 'bottom',
    });
    void logEvent('explore_category_filters_opened');
  };

  return (
    <SearchOverlay
      ref={list}
      enabled={enabled}
      emptyTitle={I18n.t('blog.search.emptyTitle')}
      emptyMessage={I18n.t('blog.search.emptyMessage')}
      query={query}
      items={isResetting ? undefined : (query.data?.pages.flatMap(({ articles }) => articles.data) ?? [])}
      renderItem={(article) => <ArticleRecipeItem type="article" article={article} />}
      keyExtractor={({ id }) => id}
      total={query.data?.pages[0]?.articles.total ?? 0}
      activeFiltersCount={countArticleFilters(filters)}
      onPressFilter={openFilters}
      onPressResetFilters={resetFilters}
      isResetting={isResetting}
    />
  );
}
