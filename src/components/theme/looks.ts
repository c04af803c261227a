import { baseFont, titleFont } from './fonts';

export type TextWeight = 'regular' | 'semibold' | 'bold';

interface LookOfText {
  font: Record<TextWeight, string>;
  weight: TextWeight;
  size: number;
  uppercase?: true;
  /** How far it follows the phone's text size, where others have less room beside them. */
  growth?: number;
}

/** What a text is. Largest first; the second half is small print. */
const named = {
  /** The one line that greets a whole page. */
  hero: { font: titleFont, weight: 'bold', size: 30 },
  /** Of a sheet, a modal, a page with a picture. */
  heading: { font: titleFont, weight: 'bold', size: 22 },
  /** Of a list or a section. */
  title: { font: titleFont, weight: 'bold', size: 20 },
  subtitle: { font: titleFont, weight: 'semibold', size: 16 },
  cardTitle: { font: titleFont, weight: 'bold', size: 15, uppercase: true },
  /** What is read at length. */
  lead: { font: baseFont, weight: 'regular', size: 15 },
  body: { font: baseFont, weight: 'regular', size: 14 },
  /** The line under a page's title. */
  overline: { font: baseFont, weight: 'semibold', size: 13, uppercase: true },
  /** On tabs and buttons. */
  label: { font: titleFont, weight: 'bold', size: 13, uppercase: true, growth: 1.3 },
  note: { font: baseFont, weight: 'regular', size: 12 },
  /** Over a figure or a field. */
  caption: { font: baseFont, weight: 'regular', size: 11, uppercase: true },
  /** In a badge or a pill. */
  badge: { font: baseFont, weight: 'bold', size: 10, growth: 1.3 },
} satisfies Record<string, LookOfText>;

export type Look = keyof typeof named;
export const looks: Record<Look, LookOfText> = named;

/** Room for Chinese letters, which are taller than Latin ones. */
const heights = new Map([
  [titleFont, 1.3],
  [baseFont as Record<TextWeight, string>, 1.45],
]);

/** For what isn't a `Text`, such as a field. */
export function getTextStyle(name: Look, { size, weight }: { size?: number; weight?: TextWeight } = {}) {
  const look = looks[name];
  const fontSize = size ?? look.size;
  return {
    fontFamily: look.font[weight ?? look.weight],
    fontSize,
    lineHeight: Math.round(fontSize * heights.get(look.font)!),
    ...(look.uppercase && { textTransform: 'uppercase' as const }),
  };
}
