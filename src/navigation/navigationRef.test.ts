import { closeRoute, navigationRef } from './navigationRef';

test('a page that closes takes the sheets over it along, and no other page nor what lies over that', () => {
  const names = ['TabNavigator', 'Modal', 'FoodJournalForm', 'Modal', 'Modal', 'Recipe', 'Modal'];
  const routes = names.map((name, place) => ({ name, key: `${name}-${place}` }));
  const dispatch = jest.fn();
  Object.assign(navigationRef, { isReady: () => true, getRootState: () => ({ routes }), dispatch });
  closeRoute('FoodJournalForm-2');
  const { payload } = dispatch.mock.lastCall![0];
  expect(payload.routes).toEqual([0, 1, 5, 6].map((place) => routes[place]));

  dispatch.mockClear();
  closeRoute('gone');
  expect(dispatch).not.toHaveBeenCalled();
});
