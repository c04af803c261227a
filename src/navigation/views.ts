import type { ComponentType } from 'react';

import type { RouteName, TabRouteName } from './routeParams';

export type ViewName = Exclude<RouteName, 'TabNavigator' | 'GuestModal'> | TabRouteName;

/** Finds a screen's component when the screen is first opened. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each screen has its own properties
export type LoadView = () => ComponentType<any>;

const pending: LoadView = () => (require('./PendingScreen') as typeof import('./PendingScreen')).PendingScreen;

/**
 * The screen of every route. A feature puts its own in the place of `pending`, always as a function with `require`,
 * so that start-up doesn't grow with the number of screens:
 *   Credits: () => (require('../features/settings/Credits') as typeof import('../features/settings/Credits')).Credits,
 */
export const views: Record<ViewName, LoadView> = {
  // Tabs
  Homepage: () => (require('../features/homepage/Homepage') as typeof import('../features/homepage/Homepage')).Homepage,
  Explore: () => (require('../features/explore/Explore') as typeof import('../features/explore/Explore')).Explore,
  Recipes: pending,
  Blog: pending,
  Profile: pending,

  // Accounts and sign-in
  Landing: () => (require('../features/landing/screen/Landing') as typeof import('../features/landing/screen/Landing')).Landing,
  Register: () => (require('../features/login/register/Register') as typeof import('../features/login/register/Register')).Register,
  PreLogin: () => (require('../features/login/preLogin/PreLogin') as typeof import('../features/login/preLogin/PreLogin')).PreLogin,
  Login: () => (require('../features/login/logIn/Login') as typeof import('../features/login/logIn/Login')).Login,
  PreRegister: () => (require('../features/preRegister/screen/PreRegister') as typeof import('../features/preRegister/screen/PreRegister')).PreRegister,
  SetNewPassword: () => (require('../features/setNewPassword/screens/SetNewPassword') as typeof import('../features/setNewPassword/screens/SetNewPassword')).SetNewPassword,
  ConfirmNewPassword: () => (require('../features/setNewPassword/screens/ConfirmNewPassword') as typeof import('../features/setNewPassword/screens/ConfirmNewPassword')).ConfirmNewPassword,

  // Onboarding
  WelcomeMessage: pending,
  AppTrackingTransparency: pending,
  RecommendationQuestions: pending,
  FakeLoader: pending,
  ProgramRecommendation: pending,
  NotificationsConfirmation: () => (require('../features/notificationsConfirmation/NotificationsConfirmation') as typeof import('../features/notificationsConfirmation/NotificationsConfirmation')).NotificationsConfirmation,

  // Workouts
  Workout: pending,
  WorkoutCompletion: pending,
  FollowAlongWorkoutOverview: pending,
  VideoWorkout: pending,
  VideoWorkoutCompletion: pending,
  Video: pending,
  RotationOverlay: pending,

  // Programmes, challenges and the catalogue
  ProgramSelection: pending,
  Program: pending,
  WeekPlanner: pending,
  ChallengeCalendar: pending,
  ExploreCategory: pending,

  // Articles and recipes
  Article: pending,
  ArticleList: pending,
  Recipe: pending,
  RecipesList: pending,

  // Profile and progress pictures
  ProgressPictures: pending,
  PictureSelection: pending,
  AddCollage: pending,
  PictureViewer: pending,
  EditProfile: () => (require('../features/profile/editProfile/EditProfile') as typeof import('../features/profile/editProfile/EditProfile')).EditProfile,

  // Settings
  Settings: pending,
  Credits: pending,
  PinCode: pending,

  // Measurement tracker
  TrackingOnboarding: pending,
  MeasurementTrackerEdit: pending,
  MeasurementTrackerEntries: pending,
  MeasurementTrackerPhotos: pending,
  MeasurementTrackerCamera: pending,
  MeasurementTrackerGalleryPicture: pending,
  FullScreenPictures: pending,

  // Coaching
  CoachingClientDashboard: pending,
  CoachingClientNutrition: pending,
  CoachingClientSteps: pending,
  ConnectHealthApp: pending,
  DataSynchronization: pending,
  BodyMeasurements: pending,
  WaterIntake: pending,
  WelcomePage: pending,
  FoodJournal: pending,
  FoodJournalForm: pending,
  CheckIn: pending,
  WeeklyTask: pending,
  WeeklyTaskHistory: pending,
  ExerciseFormTask: pending,
  CoachsFeedbackList: pending,
  ExerciseFormSubmissionFeedback: pending,

  Modal: () => (require('./ModalScreen') as typeof import('./ModalScreen')).ModalScreen,
};
