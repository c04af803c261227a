import { useEffect, useEffectEvent, useRef } from 'react';

import { useProfileStore } from '../../../store/modules/userProfile';
import { logEvent } from '../../../utils/analytics';

const getClient = () => {
  const { clientType, coachEmail } = useProfileStore.getState();
  return { clientType, coachEmail };
};

/** Tells itself when the page closes, and at which step. Steps count from 0 here, from 1 in the events. */
export function useWelcomePageAnalytics(currentStep: number) {
  const logClose = useEffectEvent(() => {
    void logEvent('coaching_welcome_page_close', { ...getClient(), step: currentStep + 1 });
  });
  useEffect(() => () => logClose(), []);

  const lastViewed = useRef<number>(undefined);
  return {
    /** The carousel may tell of the same step again. */
    logWelcomePageStepViewedEvent(step: number) {
      if (step === lastViewed.current) return;
      lastViewed.current = step;
      void logEvent('coaching_welcome_page_step_viewed', { ...getClient(), step: step + 1 });
    },
    logWelcomePageCTAEvent: () => void logEvent('coaching_welcome_page_cta', getClient()),
  };
}
