import type { RecipeFieldsFragment } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import { toTenths } from '@/utils/numbers';

/** A recipe that doesn't tell for how many it is can't be scaled. */
const scale = (amount: number, recipeServings: number, servings: number) =>
  recipeServings > 0 ? (servings * amount) / recipeServings : amount;

/** Grams or kilocalories for the chosen servings. */
export const getNutritionalValue = (value: number | null, recipeServings: number, servings: number): number =>
  Math.round(scale(value ?? 0, recipeServings, servings));

type RecipeIngredient = RecipeFieldsFragment['ingredients'][number];

/** "2", "375 ml", "31.3 g", or nothing where it is up to her. */
export function getAmountText({ quantity, volume, weight }: RecipeIngredient, recipeServings: number, servings: number): string {
  const write = (amount: number) => toTenths(scale(amount, recipeServings, servings));
  if (quantity) return write(quantity);
  if (volume) return `${write(volume)} ${I18n.t('global.units.ml')}`;
  if (weight) return `${write(weight)} ${I18n.t('global.units.g')}`;
  return '';
}
