import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import type { ModalParams } from '@/components/modals/useModal';
import colors from '@/components/theme/colors';
import { forFade, modalSlideFromBottomOptions as sheet, transparentModalOptions } from './presentations';
import type * as Params from './routeParams';

/** Finds a screen's component when the screen is first opened. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- a component's own type would lead back to this table
type LoadScreen = () => any;

export interface Route<RouteParams> {
  screen: () => ComponentType<object>;
  /** Card without them. */
  options?: StackNavigationOptions;
  visitors: 'guests' | 'members' | 'everyone';
  /** For the compiler only. */
  readonly takes?: { params: RouteParams };
}

const routeFor =
  (visitors: Route<undefined>['visitors']) =>
  <RouteParams extends object | undefined = undefined>(
    screen: LoadScreen,
    options?: StackNavigationOptions,
  ): Route<RouteParams> => ({ screen, options, visitors });

const guests = routeFor('guests');
const members = routeFor('members');
const everyone = routeFor('everyone');

// The modal container carries the drag that closes it.
const modal = { ...transparentModalOptions, ...forFade, gestureEnabled: false };
const loadModal: LoadScreen = () => (require('./ModalScreen') as typeof import('./ModalScreen')).ModalScreen;


/**
 * Every screen of the app, one line each: who may see it, what it takes, where its component is, how it comes in.
 *   Recipe: members<Params.Recipe>(() => (require('../features/x/Recipe') as typeof import('../features/x/Recipe')).Recipe, sheet),
 * `Params.X | undefined` lets it be opened without. The first route that a visitor may see is the first screen she gets.
 */
export const stackRoutes = {
  // Accounts and sign-in
  Landing: guests(() => (require('@/features/landing/screen/Landing') as typeof import('@/features/landing/screen/Landing')).Landing),
  Register: guests<Params.Register | undefined>(() => (require('@/features/login/register/Register') as typeof import('@/features/login/register/Register')).Register),
  PreLogin: guests(() => (require('@/features/login/preLogin/PreLogin') as typeof import('@/features/login/preLogin/PreLogin')).PreLogin),
  Login: guests<Params.Login | undefined>(() => (require('@/features/login/logIn/Login') as typeof import('@/features/login/logIn/Login')).Login),

  // Onboarding
  WelcomeMessage: everyone(() => (require('@/features/questionnaire/welcome/WelcomeMessage') as typeof import('@/features/questionnaire/welcome/WelcomeMessage')).WelcomeMessage),
  AppTrackingTransparency: everyone(() => (require('@/features/questionnaire/welcome/AppTrackingTransparency') as typeof import('@/features/questionnaire/welcome/AppTrackingTransparency')).AppTrackingTransparency),
  RecommendationQuestions: everyone(() => (require('@/features/questionnaire/RecommendationQuestions') as typeof import('@/features/questionnaire/RecommendationQuestions')).RecommendationQuestions),
  FakeLoader: everyone(() => (require('@/features/questionnaire/fakeLoader/FakeLoader') as typeof import('@/features/questionnaire/fakeLoader/FakeLoader')).FakeLoader),
  ProgramRecommendation: everyone<Params.ProgramRecommendation>(() => (require('@/features/questionnaire/recommendation/ProgramRecommendation') as typeof import('@/features/questionnaire/recommendation/ProgramRecommendation')).ProgramRecommendation),
  PreRegister: guests<Params.PreRegister | undefined>(() => (require('@/features/preRegister/screen/PreRegister') as typeof import('@/features/preRegister/screen/PreRegister')).PreRegister),

  // A new password
  SetNewPassword: members(() => (require('@/features/setNewPassword/screens/SetNewPassword') as typeof import('@/features/setNewPassword/screens/SetNewPassword')).SetNewPassword),
  ConfirmNewPassword: members<Params.ConfirmNewPassword>(() => (require('@/features/setNewPassword/screens/ConfirmNewPassword') as typeof import('@/features/setNewPassword/screens/ConfirmNewPassword')).ConfirmNewPassword),

  // Workouts
  Workout: members<Params.Workout | undefined>(() => (require('@/features/workout/screen/WorkoutView') as typeof import('@/features/workout/screen/WorkoutView')).WorkoutView),
  WorkoutCompletion: members<Params.WorkoutCompletion>(() => (require('@/features/workout/completion/page/WorkoutCompletion') as typeof import('@/features/workout/completion/page/WorkoutCompletion')).WorkoutCompletion, sheet),
  RotationOverlay: members<Params.RotationOverlay>(() => (require('@/features/workout/rotation/RotationOverlay') as typeof import('@/features/workout/rotation/RotationOverlay')).RotationOverlay, { presentation: 'transparentModal', ...forFade }),

  // Video workouts
  FollowAlongWorkoutOverview: members<Params.FollowAlongWorkoutOverview | undefined>(() => (require('@/features/workout/followAlong/FollowAlongWorkoutOverview') as typeof import('@/features/workout/followAlong/FollowAlongWorkoutOverview')).FollowAlongWorkoutOverview),
  // Leaving goes through its own question.
  VideoWorkout: members<Params.VideoWorkout>(() => (require('@/features/workout/followAlong/VideoWorkout') as typeof import('@/features/workout/followAlong/VideoWorkout')).VideoWorkout, { gestureEnabled: false }),
  VideoWorkoutCompletion: members<Params.VideoWorkoutCompletion>(() => (require('@/features/workout/completion/video/VideoWorkoutCompletion') as typeof import('@/features/workout/completion/video/VideoWorkoutCompletion')).VideoWorkoutCompletion, sheet),
  Video: members<Params.Video>(() => (require('@/features/video/Video') as typeof import('@/features/video/Video')).Video, { ...sheet, ...transparentModalOptions }),

  // Programmes
  ProgramSelection: everyone<Params.ProgramSelection | undefined>(() => (require('@/features/programs/selection/ProgramSelection') as typeof import('@/features/programs/selection/ProgramSelection')).ProgramSelection, sheet),
  Program: everyone<Params.Program>(() => (require('@/features/programs/view/ProgramView') as typeof import('@/features/programs/view/ProgramView')).ProgramView),
  // A swipe would be taken for the drag of a day.
  WeekPlanner: members(() => (require('@/features/programs/weekPlanner/WeekPlannerView') as typeof import('@/features/programs/weekPlanner/WeekPlannerView')).WeekPlannerView, { ...sheet, gestureEnabled: false }),

  // Challenges
  ChallengeCalendar: members<Params.ChallengeCalendar>(() => (require('@/features/challenges/ChallengeCalendar') as typeof import('@/features/challenges/ChallengeCalendar')).ChallengeCalendar, sheet),

  // Explore
  ExploreCategory: members<Params.ExploreCategory>(() => (require('@/features/explore/ExploreCategory') as typeof import('@/features/explore/ExploreCategory')).ExploreCategory),

  // Articles and recipes
  Article: members<Params.Article>(() => (require('@/features/blog/ArticleView') as typeof import('@/features/blog/ArticleView')).ArticleView),
  ArticleList: members<Params.ArticleList>(() => (require('@/features/blog/ArticleList') as typeof import('@/features/blog/ArticleList')).ArticleList),
  Recipe: members<Params.Recipe>(() => (require('@/features/recipes/recipe/Recipe') as typeof import('@/features/recipes/recipe/Recipe')).Recipe),
  RecipesList: members<Params.RecipesList>(() => (require('@/features/recipes/lists/RecipesList') as typeof import('@/features/recipes/lists/RecipesList')).RecipesList),

  // Profile and progress pictures
  ProgressPictures: members<Params.ProgressPictures | undefined>(() => (require('@/features/profile/progressPictures/ProgressPicture') as typeof import('@/features/profile/progressPictures/ProgressPicture')).ProgressPicture, sheet),
  PictureSelection: members<Params.PictureSelection>(() => (require('@/features/profile/progressPictures/PictureSelection') as typeof import('@/features/profile/progressPictures/PictureSelection')).PictureSelection, sheet),
  AddCollage: everyone<Params.AddCollage>(() => (require('@/features/profile/progressPictures/collage/AddCollage') as typeof import('@/features/profile/progressPictures/collage/AddCollage')).AddCollage, sheet),
  PictureViewer: members<Params.PictureViewer>(() => (require('@/features/profile/progressPictures/viewer/PictureViewer') as typeof import('@/features/profile/progressPictures/viewer/PictureViewer')).PictureViewer, sheet),
  EditProfile: members<Params.EditProfile | undefined>(() => (require('@/features/profile/editProfile/EditProfile') as typeof import('@/features/profile/editProfile/EditProfile')).EditProfile),

  // Settings
  Settings: members<Params.Settings | undefined>(() => (require('@/features/settings/Settings') as typeof import('@/features/settings/Settings')).Settings, sheet),
  Credits: members(() => (require('@/features/settings/Credits') as typeof import('@/features/settings/Credits')).Credits, sheet),
  PinCode: members<Params.PinCodeRouteParams | undefined>(() => (require('@/features/pinCode/PinCode') as typeof import('@/features/pinCode/PinCode')).PinCode),

  // Measurement tracker
  TrackingOnboarding: members(() => (require('@/features/measurementTracker/onboarding/TrackingOnboarding') as typeof import('@/features/measurementTracker/onboarding/TrackingOnboarding')).TrackingOnboarding),
  MeasurementTrackerEdit: members<Params.MeasurementTrackerEdit | undefined>(() => (require('@/features/measurementTracker/edit/MeasurementTrackerEdit') as typeof import('@/features/measurementTracker/edit/MeasurementTrackerEdit')).MeasurementTrackerEditPage),
  MeasurementTrackerEntries: members<Params.MeasurementTrackerEntries | undefined>(() => (require('@/features/measurementTracker/entries/Entries') as typeof import('@/features/measurementTracker/entries/Entries')).Entries, sheet),
  MeasurementTrackerPhotos: members<Params.MeasurementTrackerPhotos>(() => (require('@/features/measurementTracker/photos/Photos') as typeof import('@/features/measurementTracker/photos/Photos')).Photos),
  MeasurementTrackerCamera: members<Params.MeasurementTrackerCamera>(() => (require('@/features/measurementTracker/camera/Camera') as typeof import('@/features/measurementTracker/camera/Camera')).Camera),
  MeasurementTrackerGalleryPicture: members<Params.MeasurementTrackerGalleryPicture>(() => (require('@/features/measurementTracker/gallery/GalleryPicture') as typeof import('@/features/measurementTracker/gallery/GalleryPicture')).GalleryPicture),
  FullScreenPictures: members<Params.FullScreenPictures>(() => (require('@/features/fullScreenPictures/FullScreenPictures') as typeof import('@/features/fullScreenPictures/FullScreenPictures')).FullScreenPictures, sheet),

  // Coaching dashboard and health data
  CoachingClientDashboard: members(() => (require('@/features/coachingClient/dashboard/CoachingClientDashboard') as typeof import('@/features/coachingClient/dashboard/CoachingClientDashboard')).CoachingClientDashboard, sheet),
  CoachingClientNutrition: members(() => (require('@/features/coachingClient/nutrition/CoachingClientNutrition') as typeof import('@/features/coachingClient/nutrition/CoachingClientNutrition')).CoachingClientNutrition),
  CoachingClientSteps: members(() => (require('@/features/coachingClient/steps/CoachingClientSteps') as typeof import('@/features/coachingClient/steps/CoachingClientSteps')).CoachingClientSteps),
  ConnectHealthApp: members(() => (require('@/features/coachingClient/connect/ConnectHealthApp') as typeof import('@/features/coachingClient/connect/ConnectHealthApp')).ConnectHealthApp),
  DataSynchronization: members(() => (require('@/features/coachingClient/connect/DataSynchronization') as typeof import('@/features/coachingClient/connect/DataSynchronization')).DataSynchronization, sheet),
  BodyMeasurements: members(() => (require('@/features/coachingClient/measurements/BodyMeasurements') as typeof import('@/features/coachingClient/measurements/BodyMeasurements')).BodyMeasurements),
  WaterIntake: members<Params.OfDay | undefined>(() => (require('@/features/coachingClient/waterIntake/WaterIntake') as typeof import('@/features/coachingClient/waterIntake/WaterIntake')).WaterIntake),
  WelcomePage: members(() => (require('@/features/coachingClient/welcomePage/WelcomePage') as typeof import('@/features/coachingClient/welcomePage/WelcomePage')).WelcomePage, sheet),

  // Coaching journals, check-ins and tasks
  FoodJournal: members<Params.OfDay | undefined>(() => (require('@/features/coachingClient/foodJournal/list/FoodJournals') as typeof import('@/features/coachingClient/foodJournal/list/FoodJournals')).FoodJournals),
  FoodJournalForm: members<Params.FoodJournalForm | undefined>(() => (require('@/features/coachingClient/foodJournal/form/FoodJournalForm') as typeof import('@/features/coachingClient/foodJournal/form/FoodJournalForm')).FoodJournalForm, sheet),
  CheckIn: members<Params.OfDay | undefined>(() => (require('@/features/coachingClient/checkIn/CheckIn') as typeof import('@/features/coachingClient/checkIn/CheckIn')).CheckIn),
  WeeklyTask: members(() => (require('@/features/coachingClient/weeklyTasks/WeeklyTask') as typeof import('@/features/coachingClient/weeklyTasks/WeeklyTask')).WeeklyTask),
  WeeklyTaskHistory: members<Params.WeeklyTaskHistory | undefined>(() => (require('@/features/coachingClient/weeklyTasks/WeeklyTaskHistory') as typeof import('@/features/coachingClient/weeklyTasks/WeeklyTaskHistory')).WeeklyTaskHistory, sheet),
  ExerciseFormTask: members<Params.ExerciseFormTask>(() => (require('@/features/coachingClient/exerciseForm/task/ExerciseFormTask') as typeof import('@/features/coachingClient/exerciseForm/task/ExerciseFormTask')).ExerciseFormTask, sheet),
  CoachsFeedbackList: members<Params.CoachsFeedbackList>(() => (require('@/features/coachingClient/exerciseForm/feedback/CoachsFeedbackList') as typeof import('@/features/coachingClient/exerciseForm/feedback/CoachsFeedbackList')).CoachsFeedbackList, sheet),
  ExerciseFormSubmissionFeedback: members<Params.ExerciseFormSubmissionFeedback | undefined>(() => (require('@/features/coachingClient/exerciseForm/feedback/ExerciseFormSubmissionFeedback') as typeof import('@/features/coachingClient/exerciseForm/feedback/ExerciseFormSubmissionFeedback')).ExerciseFormSubmissionFeedback),

  // A modal that goes away when the guest signs in.
  GuestModal: guests<ModalParams>(loadModal, modal),
};

export const modalRoute = everyone<ModalParams>(loadModal, modal);
/** Alone while a member has no first name. */
export const editProfileRoute = { ...stackRoutes.EditProfile, options: sheet };
/** Alone after a registration. */
export const notificationsConfirmationRoute = members(() => (require('@/features/notificationsConfirmation/NotificationsConfirmation') as typeof import('@/features/notificationsConfirmation/NotificationsConfirmation')).NotificationsConfirmation, sheet);

export interface TabRoute {
  screen: () => ComponentType<object>;
  color: string;
}
const tab = (screen: LoadScreen): TabRoute => ({ screen, color: colors.violetDark });

/** Left to right. A tab's icon has the tab's name; what a tab takes stands in `TabParamList`. */
export const tabRoutes = {
  Homepage: tab(() => (require('@/features/homepage/Homepage') as typeof import('@/features/homepage/Homepage')).Homepage),
  Explore: tab(() => (require('@/features/explore/Explore') as typeof import('@/features/explore/Explore')).Explore),
  Recipes: tab(() => (require('@/features/recipes/tab/Recipes') as typeof import('@/features/recipes/tab/Recipes')).Recipes),
  Blog: tab(() => (require('@/features/blog/Blog') as typeof import('@/features/blog/Blog')).Blog),
  Profile: tab(() => (require('@/features/profile/Profile') as typeof import('@/features/profile/Profile')).Profile),
};
