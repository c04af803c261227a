import { contrastRatio } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import type { ArticleFieldsFragment } from '@/definitions/graphql/generated';

/** The accent of an article: the colour of its first category. One too pale to be read on white gives way to purple. */
export function getArticleColor({ categories }: Pick<ArticleFieldsFragment, 'categories'>): string {
  const color = categories[0]?.category.color;
  return color && contrastRatio(color, colors.white) > 1.5 ? color : colors.v2.purple;
}
