/** Of the narrow cards in a carousel. */
export const ARTICLE_RECIPE_ITEM_WIDTH = 280;
export const ARTICLE_RECIPE_ITEM_MARGIN_RIGHT = 18;
