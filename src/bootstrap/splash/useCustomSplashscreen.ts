import { useEffect, useState } from 'react';

import { launchScreen } from '@/platform/splash';
import { ANIMATION_DELAY, LOGO_ANIMATION_DURATION } from './flight';

const FALLBACK_MS = ANIMATION_DELAY + LOGO_ANIMATION_DURATION + 1000;

launchScreen.keep();

/** The overlay leaves after its animation, and on a phone too busy for it after a moment. */
export function useCustomSplashscreen() {
  const [renderSplashscreen, setRenderSplashscreen] = useState(true);
  const splashscreenCallback = () => setRenderSplashscreen(false);

  useEffect(() => {
    if (!renderSplashscreen) {
      // The overlay's picture, which else takes it away, may not have come.
      launchScreen.hide();
      return undefined;
    }
    const fallback = setTimeout(() => setRenderSplashscreen(false), FALLBACK_MS);
    return () => clearTimeout(fallback);
  }, [renderSplashscreen]);

  return { renderSplashscreen, splashscreenCallback };
}
