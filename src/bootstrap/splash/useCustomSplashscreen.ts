import { useEffect, useState } from 'react';

import { launchScreen } from '@/platform/splash';
import { ANIMATION_DELAY, LOGO_ANIMATION_DURATION } from './flight';

const FALLBACK_MS = ANIMATION_DELAY + LOGO_ANIMATION_DURATION + 1000;
/** Something may have gone wrong beneath the overlay, and she should see it. */
const LONGEST_START_MS = 10_000;

launchScreen.keep();

/**
 * The overlay stays until there is something beneath it, flies away, and on a phone too busy for that is gone after a
 * moment. `isLoaded`: the code has come.
 */
export function useCustomSplashscreen(isLoaded: boolean) {
  const [renderSplashscreen, setRenderSplashscreen] = useState(true);
  const [canLeave, setCanLeave] = useState(false);
  const splashscreenCallback = () => setRenderSplashscreen(false);

  useEffect(() => {
    if (!renderSplashscreen) {
      // The overlay's picture, which else takes it away, may not have come.
      launchScreen.hide();
      return undefined;
    }
    if (!isLoaded) return undefined;
    const fallback = setTimeout(() => setRenderSplashscreen(false), canLeave ? FALLBACK_MS : LONGEST_START_MS);
    return () => clearTimeout(fallback);
  }, [renderSplashscreen, isLoaded, canLeave]);

  return { renderSplashscreen, splashscreenCallback, canLeave, onFirstContent: () => setCanLeave(true) };
}
