import type { RecipeFieldsFragment } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';

/** A recipe that doesn't tell for how many it is can't be scaled. */
const scale = (amount: number, recipeServings: number, servings: number) =>
  recipeServings > 0 ? (servings * amount) / recipeServings : amount;

/** An amount for the chosen servings, with at most one decimal. */
export const getQuantity = (amount: number, recipeServings: number, servings: number): number =>
  Math.round(scale(amount, recipeServings, servings) * 10) / 10;

/** Grams or kilocalories for the chosen servings. */
export const getNutritionalValue = (value: number | null, recipeServings: number, servings: number): number =>
  Math.round(scale(value ?? 0, recipeServings, servings));

type RecipeIngredient = RecipeFieldsFragment['ingredients'][number];

/** "2", "375 ml", "31.3 g", or nothing where it is up to her. */
export function getAmountText({ quantity, volume, weight }: RecipeIngredient, recipeServings: number, servings: number): string {
  if (quantity) return String(getQuantity(quantity, recipeServings, servings));
  if (volume) return `${getQuantity(volume, recipeServings, servings)} ${I18n.t('global.units.ml')}`;
  if (weight) return `${getQuantity(weight, recipeServings, servings)} ${I18n.t('global.units.g')}`;
  return '';
}
