export const blog = {
  search: {
    inputPlaceholder: 'Search content...',
    noResultsTitle: 'Oops... There are no results!',
    noResultsMessage: 'Please try something different',
    emptyTitle: 'Your search results are going to appear here',
    emptyMessage: 'Try searching for “healthy snacks” for example :-)',
  },
  articleSeries: {
    title: 'Must-Read Series',
    emptyTitle: 'This list is empty',
    emptyText: 'There are no articles in this list yet',
  },
  allArticlesList: {
    title: 'Blogs',
  },
  filter: {
    articleCount: {
      multiple: ' Blogs',
      unique: ' Blog',
    },
    category: 'Category',
    title: 'Filter Blogs',
  },
  favorites: {
    noFavoritesTitle: 'No favorite articles',
    noFavoritesText: 'Tap the heart on any article you love and you’ll find it here.',
  },
  list: {
    notFoundTitle: 'No articles found',
    notFoundMessage: 'No articles match your filters! Try disabling them or changing them.',
  },
  allArticlesTabTitle: 'All blogs',
  favoritesTabTitle: 'Favorites',
} as const;
