import { act, renderHook } from '@testing-library/react-native';

import type { RecipeFieldsFragment } from '@/definitions/graphql/generated';
import { RecipeProvider, useRecipe } from './RecipeProvider';

test('a recipe for twelve opens at twelve, and from there she stays between one and ten', () => {
  const recipe = { servings: 12 } as RecipeFieldsFragment;
  const { result } = renderHook(useRecipe, {
    wrapper: ({ children }) => <RecipeProvider recipe={recipe}>{children}</RecipeProvider>,
  });
  expect(result.current.servings).toBe(12);
  act(() => result.current.removeServing());
  expect(result.current.servings).toBe(11);
  act(() => result.current.addServing());
  expect(result.current.servings).toBe(10);
  for (let press = 0; press < 12; press += 1) act(() => result.current.removeServing());
  expect(result.current.servings).toBe(1);
});
