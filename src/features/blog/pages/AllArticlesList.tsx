import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { requestGraphQL } from '../../../api/graphql';
import { FilterableList } from '../../../components/filterableList/FilterableList';
import { useListFilters } from '../../../components/filterableList/useListFilters';
import { Loader } from '../../../components/loaders/Loader';
import { useModal } from '../../../components/modals/useModal';
import colors from '../../../components/theme/colors';
import { isXLWidth } from '../../../components/theme/metrics';
import {
  ArticleOrderProperties,
  GetArticlesCountDocument,
  OrderByEnum,
  useGetArticleGroupsQuery,
  useInfiniteGetArticlesQuery,
  type ArticleFieldsFragment,
  type ArticleFiltersType,
} from '../../../definitions/graphql/generated';
import { I18n } from '../../../localisation/I18n';
import { logEvent } from '../../../utils/analytics';
import { ArticleRecipeItem } from '../ArticleRecipeItem';
import { ArticlesFilters } from '../ArticlesFilters';
import { ArticleSeries } from '../series/ArticleSeries';
import { countArticleFilters, nextPage } from './articleQuery';

const LIMIT = isXLWidth ? 20 : 10;

const getVariables = (filters: ArticleFiltersType) => ({
  filters,
  order: [{ property: ArticleOrderProperties.CreatedAt, order: OrderByEnum.Desc }],
  limit: LIMIT,
});

/** The series to read first, then every article, newest first. */
export function AllArticlesList({ active }: { active: boolean }) {
  const { filters, applyFilters, resetFilters, isResetting } = useListFilters<ArticleFiltersType>({});
  const series = useGetArticleGroupsQuery({ limit: 100, offset: 0 });
  const query = useInfiniteGetArticlesQuery(getVariables(filters), {
    enabled: active,
    getNextPageParam: ({ articles }) => nextPage(articles, LIMIT),
  });
  const [seriesHeight, setSeriesHeight] = useState(0);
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

  if (series.isLoading) return <Loader withContainer color={colors.v2.purple} />;
  return (
    <FilterableList
      ref={list}
      query={query}
      items={isResetting ? undefined : (query.data?.pages.flatMap(({ articles }) => articles.data) ?? [])}
      renderItem={(article) => <ArticleRecipeItem type="article" article={article} />}
      keyExtractor={({ id }) => id}
      title={I18n.t('blog.allArticlesList.title')}
      total={query.data?.pages[0]?.articles.total ?? 0}
      activeFiltersCount={countArticleFilters(filters)}
      onPressFilter={openFilters}
      onPressResetFilters={resetFilters}
      isResetting={isResetting}
      lead={
        series.data?.articleGroups.data.length ? (
          <ArticleSeries series={series.data.articleGroups.data} onHeightCalculated={setSeriesHeight} />
        ) : null
      }
      buttonTop={seriesHeight + 8}
      buttonRise={seriesHeight}
    />
  );
}
