export const ANIMATION_DELAY = 500;
export const LOGO_ANIMATION_DURATION = 500;

export interface SplashProps {
  /** There is something beneath it. */
  canLeave: boolean;
  callback?: () => void;
}

/** What is left of the pause before the flight, once the splash has been seen for so long. */
export const pauseAfter = (shownFor: number) => Math.max(0, ANIMATION_DELAY - shownFor);

/** Beside its last size, twice the width of the screen. */
const FIRST_SCALE = 180 / 480 / 2;

/** The logo draws back, then flies past the member into the app. `part` of its flight is over, from 0 to 1. */
export function flightAt(part: number) {
  'worklet';
  const way = part ** 4;
  return {
    background: Math.min(1, (1 - part) / 0.6),
    logo: Math.min(1, (1 - part) * 2),
    scale: way < 0.1 ? FIRST_SCALE * (1 - 2.5 * way) : 0.75 * FIRST_SCALE + ((way - 0.1) / 0.9) * (1 - 0.75 * FIRST_SCALE),
  };
}
