import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { FavoriteList } from './FavoriteList';

jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useFocusEffect: jest.fn() }));

const arrived = { isEnabled: true, isLoading: false, isSuccess: true, isError: false, isFetching: false, refetch: jest.fn() };

test.each([
  ['says nothing before it is opened', { isEnabled: false }, false],
  ['says nothing while it is fetched again', { isFetching: true }, false],
  ['counts as empty afterwards: editors have removed her favourite', {}, true],
])('a list without the only favourite %s', (_, state, isEmpty) => {
  render(
    <FavoriteList
      query={{ ...arrived, ...state }}
      items={[]}
      favoritesCount={1}
      activeFiltersCount={0}
      onPressResetFilters={jest.fn()}
      renderItem={() => <Text>an article</Text>}
      empty={<Text>Nothing found</Text>}
    />,
  );
  expect(screen.queryAllByText('Nothing found')).toHaveLength(isEmpty ? 1 : 0);
});
