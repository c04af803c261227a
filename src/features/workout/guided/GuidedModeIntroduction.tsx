import { GuidedModeTooltip } from './introduction/GuidedModeTooltip';
import { GuidedModeTutorial } from './introduction/GuidedModeTutorial';

/** Mounted with every started workout; each hint decides when to show. */
export function GuidedModeIntroduction() {
  return (
    <>
      <GuidedModeTutorial />
      <GuidedModeTooltip />
    </>
  );
}
