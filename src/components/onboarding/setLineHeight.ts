import { I18n } from '@/localisation/I18n';
import { isChinese } from '@/localisation/languages';

/** Chinese text keeps the font's own line spacing. With `apply` false the height holds in every language. */
export function setLineHeight(lineHeight: number, apply = true): number | undefined {
  return apply && isChinese(I18n) ? undefined : lineHeight;
}
