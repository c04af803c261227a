import { app } from './en-US/app';
import { article } from './en-US/article';
import { availableUpdateBanner } from './en-US/availableUpdateBanner';
import { blog } from './en-US/blog';
import { challenge } from './en-US/challenge';
import { challengeCalendar } from './en-US/challengeCalendar';
import { chromecast } from './en-US/chromecast';
import { coachingClient } from './en-US/coachingClient';
import { coachingOffer } from './en-US/coachingOffer';
import { collages } from './en-US/collages';
import { crash } from './en-US/crash';
import { credits } from './en-US/credits';
import { deprecations } from './en-US/deprecations';
import { editName } from './en-US/editName';
import { editProfile } from './en-US/editProfile';
import { exerciseHistory } from './en-US/exerciseHistory';
import { explore } from './en-US/explore';
import { facebookCommunityPopup } from './en-US/facebookCommunityPopup';
import { favorites } from './en-US/favorites';
import { firstStepsCompletionModal } from './en-US/firstStepsCompletionModal';
import { followAlong } from './en-US/followAlong';
import { forgotPasswordModal } from './en-US/forgotPasswordModal';
import { general } from './en-US/general';
import { global } from './en-US/global';
import { homepage } from './en-US/homepage';
import { inputError } from './en-US/inputError';
import { landing } from './en-US/landing';
import { login } from './en-US/login';
import { maintenanceMode } from './en-US/maintenanceMode';
import { mandatoryUpdate } from './en-US/mandatoryUpdate';
import { measurementTracker } from './en-US/measurementTracker';
import { newFeature } from './en-US/newFeature';
import { notifications } from './en-US/notifications';
import { onboarding } from './en-US/onboarding';
import { ongoingWorkout } from './en-US/ongoingWorkout';
import { passwordInputErrors } from './en-US/passwordInputErrors';
import { permissions } from './en-US/permissions';
import { pictureViewer } from './en-US/pictureViewer';
import { pinCode } from './en-US/pinCode';
import { popup } from './en-US/popup';
import { postSignUp } from './en-US/postSignUp';
import { preLogin } from './en-US/preLogin';
import { preRegister } from './en-US/preRegister';
import { profile } from './en-US/profile';
import { program } from './en-US/program';
import { programCompletionModal } from './en-US/programCompletionModal';
import { programManagement } from './en-US/programManagement';
import { programProgression } from './en-US/programProgression';
import { programSelection } from './en-US/programSelection';
import { progressPictures } from './en-US/progressPictures';
import { recipe } from './en-US/recipe';
import { recipes } from './en-US/recipes';
import { recovery } from './en-US/recovery';
import { register } from './en-US/register';
import { rotationOverlay } from './en-US/rotationOverlay';
import { scheduledMaintenanceBanner } from './en-US/scheduledMaintenanceBanner';
import { setNewPassword } from './en-US/setNewPassword';
import { settings } from './en-US/settings';
import { sort } from './en-US/sort';
import { supportChat } from './en-US/supportChat';
import { tourGuides } from './en-US/tourGuides';
import { training } from './en-US/training';
import { videoPlayer } from './en-US/videoPlayer';
import { videoWorkoutOverview } from './en-US/videoWorkoutOverview';
import { views } from './en-US/views';
import { weekCompletionModal } from './en-US/weekCompletionModal';
import { weeklyGoalsCompletion } from './en-US/weeklyGoalsCompletion';
import { weekPlanner } from './en-US/weekPlanner';
import { welcomePage } from './en-US/welcomePage';
import { welcomeVideoPopup } from './en-US/welcomeVideoPopup';
import { workout } from './en-US/workout';
import { workoutCompletion } from './en-US/workoutCompletion';
import { workoutOverview } from './en-US/workoutOverview';
import { workoutSurvey } from './en-US/workoutSurvey';
import { workoutV2 } from './en-US/workoutV2';

export const enUS = {
  app,
  article,
  availableUpdateBanner,
  blog,
  challenge,
  challengeCalendar,
  chromecast,
  coachingClient,
  coachingOffer,
  collages,
  crash,
  credits,
  deprecations,
  editName,
  editProfile,
  exerciseHistory,
  explore,
  facebookCommunityPopup,
  favorites,
  firstStepsCompletionModal,
  followAlong,
  forgotPasswordModal,
  general,
  global,
  homepage,
  inputError,
  landing,
  login,
  maintenanceMode,
  mandatoryUpdate,
  measurementTracker,
  newFeature,
  notifications,
  onboarding,
  ongoingWorkout,
  passwordInputErrors,
  permissions,
  pictureViewer,
  pinCode,
  popup,
  postSignUp,
  preLogin,
  preRegister,
  profile,
  program,
  programCompletionModal,
  programManagement,
  programProgression,
  programSelection,
  progressPictures,
  recipe,
  recipes,
  recovery,
  register,
  rotationOverlay,
  scheduledMaintenanceBanner,
  setNewPassword,
  settings,
  sort,
  supportChat,
  tourGuides,
  training,
  videoPlayer,
  videoWorkoutOverview,
  views,
  weekCompletionModal,
  weeklyGoalsCompletion,
  weekPlanner,
  welcomePage,
  welcomeVideoPopup,
  workout,
  workoutCompletion,
  workoutOverview,
  workoutSurvey,
  workoutV2,
} as const;
