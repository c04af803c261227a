import { useEffect, useEffectEvent, useRef } from 'react';

import { logClientEvent } from '../logClientEvent';

/** Tells itself when the page closes, and at which step. Steps count from 0 here, from 1 in the events. */
export function useWelcomePageAnalytics(currentStep: number) {
  const logClose = useEffectEvent(() => {
    logClientEvent('coaching_welcome_page_close', { step: currentStep + 1 });
  });
  useEffect(() => () => logClose(), []);

  const lastViewed = useRef<number>(undefined);
  return {
    /** The carousel may tell of the same step again. */
    logWelcomePageStepViewedEvent(step: number) {
      if (step === lastViewed.current) return;
      lastViewed.current = step;
      logClientEvent('coaching_welcome_page_step_viewed', { step: step + 1 });
    },
    logWelcomePageCTAEvent: () => logClientEvent('coaching_welcome_page_cta'),
  };
}
