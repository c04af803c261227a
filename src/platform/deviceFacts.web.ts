import type { DeviceFacts } from './deviceFacts';

// Android's own border between phones and tablets.
const SMALLEST_TABLET_WIDTH = 600;

const PLAIN_TEXT_SIZE = 16;

export const deviceFacts: DeviceFacts = {
  windowWidth: window.innerWidth,
  windowHeight: window.innerHeight,
  isTablet: Math.min(window.innerWidth, window.innerHeight) >= SMALLEST_TABLET_WIDTH,
  hasNotch: false,
  hasDynamicIsland: false,
  statusBarHeight: 0,
  prefersDark: window.matchMedia('(prefers-color-scheme: dark)').matches,
  // What has no style of its own has the size of the browser's settings.
  textScale: parseFloat(getComputedStyle(document.documentElement).fontSize) / PLAIN_TEXT_SIZE,
  pixelsPerPoint: window.devicePixelRatio,
};
