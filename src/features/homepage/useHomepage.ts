import { createContext, use } from 'react';

import type { FirstStepItem } from './firstSteps/useFirstSteps';

interface HomepageContextValue {
  /** A new member's checklist stands above her week. */
  withFirstSteps: boolean;
  firstSteps: { steps: FirstStepItem[] };
  /** The tours begin when these turn true; they stay so as long as the home screen lives. */
  withFirstStepsTourGuide: boolean;
  withWeekSliderTourGuide: boolean;
}

export const HomepageContext = createContext<Partial<HomepageContextValue>>({});

/** Empty outside the home screen. */
export const useHomepage = () => use(HomepageContext);

/** Her first workout is still among the first steps, so these stand above her week. */
export function useIsFirstWorkoutAhead(): boolean {
  const { withFirstSteps = false, firstSteps } = useHomepage();
  return withFirstSteps && Boolean(firstSteps?.steps.some(({ copilotData }) => copilotData));
}
