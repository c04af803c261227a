import { fetchFavorites } from './favorites';
import { startTestServer } from './testServer';

const hearts = Array.from({ length: 25 }, (_, index) => `workout-${index}`);

test.each([
  ['in pages of ten, whatever limit the app asks for', 10],
  ['in one page', 100],
])('all of her favourites arrive %s', async (_, pageSize) => {
  const received = startTestServer({
    GetFavoriteWorkouts({ variables }) {
      const offset = Number(variables?.offset ?? 0);
      const data = hearts.slice(offset, offset + pageSize).map((workoutId) => ({ workoutId }));
      return { data: { workoutFavorites: { total: hearts.length, data } } };
    },
    GetFavoriteArticles: () => ({ data: { articleFavorites: { total: 0, data: [] } } }),
    // One recipe was deleted. The backend still counts it, but doesn't send it.
    GetFavoriteRecipes: ({ variables }) => ({
      data: { recipeFavorites: { total: 2, data: variables?.offset === 0 ? [{ recipeId: 'soup' }] : [] } },
    }),
  });
  expect(await fetchFavorites()).toEqual({ workoutIds: hearts, articleIds: [], recipeIds: ['soup'] });
  const requests = received.filter(({ operation }) => operation === 'GetFavoriteWorkouts');
  expect(requests).toHaveLength(Math.ceil(hearts.length / pageSize));
});
