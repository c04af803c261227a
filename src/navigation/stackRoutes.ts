import type { StackNavigationOptions } from '@react-navigation/stack';

import { forFade, modalSlideFromBottomOptions, transparentModalOptions } from './presentations';
import type { RouteName } from './routeParams';

export interface StackRoute {
  name: RouteName;
  /** For guests; not for signed-in members. */
  guest?: true;
  /** For guests and signed-in members alike. A route with neither mark is for signed-in members. */
  common?: true;
  options?: StackNavigationOptions;
}

const guest = { guest: true } as const;
const common = { common: true } as const;
const sheet = { options: modalSlideFromBottomOptions };
// The modal container carries the drag that closes it.
const modalOptions = { ...transparentModalOptions, ...forFade, gestureEnabled: false };
const transparent = { options: transparentModalOptions };

/** In order: the first route that a visitor may see is the first screen she gets. `views` holds their screens. */
export const stackRoutes: StackRoute[] = [
  { name: 'Landing', ...guest },
  { name: 'Register', ...guest },
  { name: 'PreLogin', ...guest },
  { name: 'Login', ...guest },
  { name: 'WelcomeMessage', ...common },
  { name: 'AppTrackingTransparency', ...common },
  { name: 'RecommendationQuestions', ...common },
  { name: 'FakeLoader', ...common },
  { name: 'ProgramRecommendation', ...common },
  { name: 'PreRegister', ...guest },
  { name: 'FollowAlongWorkoutOverview' },
  { name: 'VideoWorkout' },
  { name: 'VideoWorkoutCompletion', ...sheet },
  { name: 'WorkoutCompletion', ...sheet },
  { name: 'Workout' },
  { name: 'Video', ...transparent },
  { name: 'ProgressPictures', ...sheet },
  { name: 'PictureSelection', ...sheet },
  { name: 'Settings', ...sheet },
  { name: 'Article' },
  { name: 'ArticleList' },
  { name: 'PinCode' },
  { name: 'ProgramSelection', ...common, ...sheet },
  { name: 'Program', ...common },
  { name: 'AddCollage', ...common, ...sheet },
  { name: 'PictureViewer', ...sheet },
  { name: 'ExploreCategory' },
  { name: 'Credits', ...sheet },
  { name: 'WeekPlanner', ...sheet },
  { name: 'ChallengeCalendar', ...sheet },
  { name: 'RecipesList' },
  { name: 'Recipe' },
  { name: 'EditProfile' },
  { name: 'SetNewPassword' },
  { name: 'ConfirmNewPassword' },
  { name: 'GuestModal', ...guest, options: modalOptions },
  { name: 'RotationOverlay', options: { presentation: 'transparentModal', ...forFade } },
  { name: 'TrackingOnboarding' },
  { name: 'MeasurementTrackerEdit' },
  { name: 'MeasurementTrackerEntries', ...sheet },
  { name: 'MeasurementTrackerPhotos' },
  { name: 'MeasurementTrackerCamera' },
  { name: 'FullScreenPictures', ...sheet },
  { name: 'MeasurementTrackerGalleryPicture' },
  { name: 'CoachingClientDashboard', ...sheet },
  { name: 'CoachingClientNutrition' },
  { name: 'CoachingClientSteps' },
  { name: 'ConnectHealthApp' },
  { name: 'FoodJournalForm', ...sheet },
  { name: 'DataSynchronization', ...sheet },
  { name: 'FoodJournal' },
  { name: 'BodyMeasurements' },
  { name: 'WaterIntake' },
  { name: 'CheckIn' },
  { name: 'WelcomePage', ...sheet },
  { name: 'WeeklyTask' },
  { name: 'ExerciseFormTask', ...sheet },
  { name: 'CoachsFeedbackList', ...sheet },
  { name: 'ExerciseFormSubmissionFeedback' },
  { name: 'WeeklyTaskHistory', ...sheet },
];

export const modalRoute: StackRoute = {
  name: 'Modal',
  ...common,
  options: modalOptions,
};
export const editProfileRoute: StackRoute = { name: 'EditProfile', ...sheet };
export const notificationsConfirmationRoute: StackRoute = { name: 'NotificationsConfirmation', ...sheet };
