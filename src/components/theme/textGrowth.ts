import { deviceFacts } from '@/platform/deviceFacts';

const ROOMY_WIDTH = 390;
const { windowWidth, windowHeight, textScale } = deviceFacts;
const width = Math.min(windowWidth, windowHeight);
/** On a small phone words need the width that they have on others. */
const MOST = 1.5 * Math.min(1, width / ROOMY_WIDTH);
const MOST_POINTS = 7;

/** How far a text follows the phone's text size: what is large already can be read, and has no room to grow. */
export const getGrowthLimit = (fontSize?: number, most = MOST) =>
  fontSize === undefined ? undefined : Math.min(most, MOST, 1 + MOST_POINTS / fontSize);

/** For words side by side, which larger letters would push into each other. */
export const GROWTH_SIDE_BY_SIDE = width < ROOMY_WIDTH ? 1 : 1.25;

/** For a box whose height has to be known: as many points as it needs around a text that has grown. */
export const growing = (height: number) => Math.round(height * Math.min(MOST, Math.max(1, textScale)));
