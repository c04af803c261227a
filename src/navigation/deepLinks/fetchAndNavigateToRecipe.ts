import { requestGraphQL } from '@/api/graphql';
import { GetRecipeByIdDocument } from '@/definitions/graphql/generated';
import { reset } from '../navigationRef';
import { tabs } from './placeDeeplinkHandlers';
import { underLoader } from './underLoader';

export async function fetchAndNavigateToRecipe(recipeId: string): Promise<void> {
  await underLoader(
    async () => {
      const { recipe } = await requestGraphQL(GetRecipeByIdDocument, { recipeId });
      if (!recipe) throw new Error('There is no such recipe.');
      return recipe;
    },
    (recipe) => reset([tabs('Recipes'), { name: 'Recipe', params: { recipe } }]),
  );
}
