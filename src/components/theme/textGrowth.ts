import { deviceFacts } from '@/platform/deviceFacts';

const ROOMY_WIDTH = 390;
const { windowWidth, windowHeight, textScale } = deviceFacts;
/** On a small phone words need the width that they have on others. */
const MOST = 1.5 * Math.min(1, Math.min(windowWidth, windowHeight) / ROOMY_WIDTH);
const MOST_POINTS = 7;

/** How far a text follows the phone's text size: what is large already can be read, and has no room to grow. */
export const getGrowthLimit = (fontSize?: number, most = MOST) =>
  fontSize === undefined ? undefined : Math.min(most, MOST, 1 + MOST_POINTS / fontSize);

/** For a box whose height has to be known: as many points as it needs around a text that has grown. */
export const growing = (height: number) => Math.round(height * Math.min(MOST, Math.max(1, textScale)));
