import {
  EXPLORE_PAGE_LIST_LIMIT,
  ExploreCategoryAvailableSort,
  type SelectedExploreFilters,
} from '@/features/explore/exploreFilters';
import { getNextPage, getQueryVariables } from './favoritesQuery';

const { MostRecent, ShortestFirst } = ExploreCategoryAvailableSort;

test.each<[object, object]>([
  [{}, {}],
  [{ durations: ['short'] }, { maxDuration: 15 }],
  [{ durations: ['long'] }, { minDuration: 15 }],
  [{ durations: ['short', 'long'] }, {}],
  [{ location: 'home' }, { home: true }],
  [{ location: 'gym' }, { home: false }],
  [
    { location: 'none', trainerIds: ['liora'] },
    { home: false, authorId: ['liora'] },
  ],
])('the filters %j ask for %j', (filters, expected) => {
  expect(getQueryVariables(filters as SelectedExploreFilters, MostRecent).filters).toEqual(expected);
});

test('the chosen sort goes before the day of the heart, and an empty page ends the list', () => {
  expect(getQueryVariables({}, ShortestFirst)).toMatchObject({
    workoutOrder: [{ property: 'actualDuration', order: 'ASC' }],
    order: [{ property: 'createdAt', order: 'DESC' }],
  });
  expect(getNextPage({ offset: 20, total: 25 })).toEqual({ offset: 20 + EXPLORE_PAGE_LIST_LIMIT });
  expect(getNextPage({ offset: 40, total: 25 })).toBeNull();
});
