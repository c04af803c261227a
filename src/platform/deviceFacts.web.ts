import type { DeviceFacts } from './deviceFacts';

// Android's own border between phones and tablets.
const SMALLEST_TABLET_WIDTH = 600;

export const deviceFacts: DeviceFacts = {
  windowWidth: window.innerWidth,
  windowHeight: window.innerHeight,
  isTablet: Math.min(window.innerWidth, window.innerHeight) >= SMALLEST_TABLET_WIDTH,
  hasNotch: false,
  hasDynamicIsland: false,
  statusBarHeight: 0,
  prefersDark: window.matchMedia('(prefers-color-scheme: dark)').matches,
};
