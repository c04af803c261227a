import { I18n } from '@/localisation/I18n';
import { toWhole } from '@/utils/numbers';

/** Returns "419 kCal", or the unit alone for a recipe whose calories aren't known. */
export const getCaloriesText = (calories: number | null): string =>
  calories === null ? I18n.t('article.kcal') : `${toWhole(calories)} ${I18n.t('article.kcal')}`;
