import type { NavigationState, NavigatorScreenParams, PartialState } from '@react-navigation/native';

import type { ModalParams } from '../components/modals/useModal';

export type TabParamList = {
  Homepage: { defaultTab?: string } | undefined;
  Explore: { defaultTab?: string; scrollToUserStory?: boolean } | undefined;
  Recipes: { defaultTab?: string } | undefined;
  Blog: { defaultTab?: string } | undefined;
  Profile: { defaultTab?: string } | undefined;
};
export type TabRouteName = keyof TabParamList;

export interface PinCodeRouteParams {
  /** Opened in the PIN screen's place when the PIN was right. */
  protectedRouteName?: RouteName;
  protectedRouteNavigationParams?: object;
  onFinishProcessCallback?: () => void;
  headerMode?: string;
  mode?: string;
  subtitleEnter?: string;
}

type ProgressionParams = { programId?: string; programWeekId?: string; weekItemPosition?: number };
/** The state to go back to when the workout is left. */
type ClosedNavigation = { closedNavigationState?: NavigationState | PartialState<NavigationState> };
export interface PartialWorkout {
  id: string;
  /** Lists have the small picture only. */
  image: { thumbnailUrl: string | null; url?: string } | null;
  translations: { title: string };
}
/** Where the member opened a workout from, for analytics. */
export type WorkoutOrigin =
  | 'myProgram'
  | 'discoverWorkout'
  | 'explore'
  | 'favorites'
  | 'challenge'
  | 'coolDown'
  | 'deeplink'
  | 'ongoingWorkoutPopup';
type DateParams = { date?: string };

/**
 * Every route of the app with what it takes. The address bar and saved states never see these: components,
 * functions and records are welcome. A feature that needs more writes it here.
 */
export type RootStackParamList = {
  TabNavigator: NavigatorScreenParams<TabParamList> | undefined;

  Landing: undefined;
  Register: { chosenProgramId?: string } | undefined;
  PreLogin: undefined;
  Login: { magicLoginToken?: string; shouldOpenChangePasswordModal?: boolean } | undefined;
  PreRegister: { recommendedProgramId?: string; chosenProgramId?: string } | undefined;
  SetNewPassword: undefined;
  ConfirmNewPassword: { password: string };

  WelcomeMessage: object | undefined;
  AppTrackingTransparency: object | undefined;
  RecommendationQuestions: object | undefined;
  FakeLoader: object | undefined;
  ProgramRecommendation: object | undefined;
  NotificationsConfirmation: undefined;

  Workout:
    | ({
        workoutId: string;
        /** What the screen shows before the workout has been fetched. */
        partialWorkout?: PartialWorkout;
        workoutOrigin?: WorkoutOrigin;
        programTitle?: string;
        /** The place in the app that opened a programme's workout: "home". */
        programLocation?: string;
        targetedTrainingId?: string;
        /** She does it again from its completion screen. */
        redo?: boolean;
      } & ClosedNavigation &
        ProgressionParams)
    | undefined;
  WorkoutCompletion: object | undefined;
  FollowAlongWorkoutOverview:
    | ({ workoutId?: string; programTitle?: string; progressionParams?: ProgressionParams } & ClosedNavigation)
    | undefined;
  VideoWorkout: object | undefined;
  VideoWorkoutCompletion: object | undefined;
  Video: object | undefined;
  RotationOverlay: object | undefined;

  ProgramSelection: object | undefined;
  Program: { programId: string };
  WeekPlanner: object | undefined;
  ChallengeCalendar: object | undefined;
  ExploreCategory: { category: string };

  Article: { article: object; workoutIds?: string[]; workoutsListTitle?: string; articlePreview?: object };
  ArticleList: object | undefined;
  Recipe: { recipe: object };
  RecipesList: object | undefined;

  ProgressPictures: { tabIndex?: number } | undefined;
  PictureSelection: object | undefined;
  AddCollage: object | undefined;
  PictureViewer: object | undefined;
  EditProfile: { showBackButton?: boolean } | undefined;

  Settings: object | undefined;
  Credits: undefined;
  PinCode: PinCodeRouteParams | undefined;

  TrackingOnboarding: object | undefined;
  MeasurementTrackerEdit: object | undefined;
  MeasurementTrackerEntries: object | undefined;
  MeasurementTrackerPhotos: object | undefined;
  MeasurementTrackerCamera: object | undefined;
  MeasurementTrackerGalleryPicture: object | undefined;
  FullScreenPictures: object | undefined;

  CoachingClientDashboard: undefined;
  CoachingClientNutrition: object | undefined;
  CoachingClientSteps: object | undefined;
  ConnectHealthApp: object | undefined;
  DataSynchronization: object | undefined;
  BodyMeasurements: object | undefined;
  WaterIntake: DateParams | undefined;
  WelcomePage: object | undefined;
  FoodJournal: DateParams | undefined;
  FoodJournalForm: { id?: string; date?: string } | undefined;
  CheckIn: DateParams | undefined;
  WeeklyTask: undefined;
  WeeklyTaskHistory: { coachingNotesId?: string } | undefined;
  ExerciseFormTask: object | undefined;
  CoachsFeedbackList: object | undefined;
  ExerciseFormSubmissionFeedback: { exerciseFormTaskId?: string } | undefined;

  Modal: ModalParams;
  GuestModal: ModalParams;
};
export type RouteName = keyof RootStackParamList;

declare global {
  // `useNavigation()` knows every route by this.
  // eslint-disable-next-line @typescript-eslint/no-namespace
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RootStackParamList {}
  }
}
