import { StyleSheet } from 'react-native';

import { CONTAINER_SIZES, getValueByHeightBreakPoints, viewportHeight, viewportWidth } from '@/components/theme/metrics';
import { dropShadow } from '@/components/theme/shadows';
import { I18n } from '@/localisation/I18n';
import { getLanguageFromLocale } from '@/localisation/languages';

/** Where a page begins: tablets have flowers above it. */
export const PAGE_TOP = getValueByHeightBreakPoints({ XL: 0, XXL: 284, XXXL: 454 }) ?? 0;
/** The description and the button. */
const TEXT_HEIGHT = 386;
const WIDTH = 390;
const HEIGHT = 430;

// What is written below has to fit too, as tablets don't scroll; on the smallest phones it can't.
const byHeight = Math.max(0.48, (viewportHeight - PAGE_TOP - TEXT_HEIGHT) / HEIGHT);
const SCALE = Math.min(Math.min(viewportWidth, CONTAINER_SIZES.L + 50) / WIDTH, byHeight);

/** Where a picture stands on the upper part of a page, drawn for a width of 390. */
export const place = (left: number, top: number, width: number, height: number) =>
  ({ position: 'absolute', left: left * SCALE, top: top * SCALE, width: width * SCALE, height: height * SCALE }) as const;

export const artworkStyles = StyleSheet.create({
  /** The upper part of a page. */
  area: { alignSelf: 'center', width: WIDTH * SCALE, height: HEIGHT * SCALE, marginBottom: 10 },
  fill: { width: '100%', height: '100%' },
});

export const violetShadow = dropShadow(14, 34, '#7a4fd0', 0.2);

const pictures = {
  en: {
    phone: require('@/static/measurementTracker/phone-en.webp') as number,
    trackerInfo: require('@/static/measurementTracker/tracker-info-en.webp') as number,
    list: require('@/static/measurementTracker/list-en.webp') as number,
    edit: require('@/static/measurementTracker/edit-en.webp') as number,
  },
  zh: {
    phone: require('@/static/measurementTracker/phone-zh.webp') as number,
    trackerInfo: require('@/static/measurementTracker/tracker-info-zh.webp') as number,
    list: require('@/static/measurementTracker/list-zh.webp') as number,
    edit: require('@/static/measurementTracker/edit-zh.webp') as number,
  },
};

/** The tracker's own screens, in her language. */
export const getScreenPictures = () => pictures[getLanguageFromLocale(I18n.locale).shortName === 'zh' ? 'zh' : 'en'];
