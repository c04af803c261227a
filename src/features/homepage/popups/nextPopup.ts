import type { HomepageVariables } from './useHomepageVariables';

/** The first of these that is due, each time the home screen comes into view. */
export function getNextIntroduction(home: HomepageVariables) {
  if (home.openNewPasswordPopup) return 'setNewPassword';
  // Their celebration goes first.
  if (home.isWeekCompleted || home.isProgramCompleted) return null;
  if (home.withFirstSteps) {
    if (!home.welcomeVideoPopupSeen) return 'welcomeVideo';
    if (!home.firstStepsTourGuideSeen && home.firstSteps.steps.some(({ copilotData }) => copilotData)) return 'firstStepsTour';
    const isDone = home.firstSteps.steps.every(({ state }) => state === 'completed');
    if (isDone && !home.firstStepsCompletionPopupSeen) return 'firstStepsCompletion';
  }
  if (home.firstStepsCompletionPopupSeen && !home.weekSliderTourGuideSeen) return 'weekSliderTour';
  return 'ongoingWorkout';
}

/** What is told as soon as it happens, not only when she comes to the home screen. */
export function getNews(home: HomepageVariables) {
  if (home.isProgramCompleted) return 'programCompletion';
  if (home.isWeekCompleted) return 'weekCompletion';
  if (home.displayProgramStartedModal) return 'programStarted';
  return home.displayProgramStartedReminderModal ? 'programStartedReminder' : null;
}
