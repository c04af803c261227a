import { app } from './zh-TW/app';
import { article } from './zh-TW/article';
import { availableUpdateBanner } from './zh-TW/availableUpdateBanner';
import { blog } from './zh-TW/blog';
import { challenge } from './zh-TW/challenge';
import { challengeCalendar } from './zh-TW/challengeCalendar';
import { chromecast } from './zh-TW/chromecast';
import { coachingClient } from './zh-TW/coachingClient';
import { coachingOffer } from './zh-TW/coachingOffer';
import { collages } from './zh-TW/collages';
import { crash } from './zh-TW/crash';
import { credits } from './zh-TW/credits';
import { deprecations } from './zh-TW/deprecations';
import { editName } from './zh-TW/editName';
import { editProfile } from './zh-TW/editProfile';
import { exerciseHistory } from './zh-TW/exerciseHistory';
import { explore } from './zh-TW/explore';
import { facebookCommunityPopup } from './zh-TW/facebookCommunityPopup';
import { favorites } from './zh-TW/favorites';
import { firstStepsCompletionModal } from './zh-TW/firstStepsCompletionModal';
import { followAlong } from './zh-TW/followAlong';
import { forgotPasswordModal } from './zh-TW/forgotPasswordModal';
import { general } from './zh-TW/general';
import { global } from './zh-TW/global';
import { homepage } from './zh-TW/homepage';
import { inputError } from './zh-TW/inputError';
import { landing } from './zh-TW/landing';
import { login } from './zh-TW/login';
import { maintenanceMode } from './zh-TW/maintenanceMode';
import { mandatoryUpdate } from './zh-TW/mandatoryUpdate';
import { measurementTracker } from './zh-TW/measurementTracker';
import { newFeature } from './zh-TW/newFeature';
import { notifications } from './zh-TW/notifications';
import { onboarding } from './zh-TW/onboarding';
import { ongoingWorkout } from './zh-TW/ongoingWorkout';
import { passwordInputErrors } from './zh-TW/passwordInputErrors';
import { permissions } from './zh-TW/permissions';
import { pictureViewer } from './zh-TW/pictureViewer';
import { pinCode } from './zh-TW/pinCode';
import { popup } from './zh-TW/popup';
import { postSignUp } from './zh-TW/postSignUp';
import { preLogin } from './zh-TW/preLogin';
import { preRegister } from './zh-TW/preRegister';
import { profile } from './zh-TW/profile';
import { program } from './zh-TW/program';
import { programCompletionModal } from './zh-TW/programCompletionModal';
import { programManagement } from './zh-TW/programManagement';
import { programProgression } from './zh-TW/programProgression';
import { programSelection } from './zh-TW/programSelection';
import { progressPictures } from './zh-TW/progressPictures';
import { recipe } from './zh-TW/recipe';
import { recipes } from './zh-TW/recipes';
import { recovery } from './zh-TW/recovery';
import { register } from './zh-TW/register';
import { rotationOverlay } from './zh-TW/rotationOverlay';
import { scheduledMaintenanceBanner } from './zh-TW/scheduledMaintenanceBanner';
import { setNewPassword } from './zh-TW/setNewPassword';
import { settings } from './zh-TW/settings';
import { sort } from './zh-TW/sort';
import { supportChat } from './zh-TW/supportChat';
import { tourGuides } from './zh-TW/tourGuides';
import { training } from './zh-TW/training';
import { videoPlayer } from './zh-TW/videoPlayer';
import { videoWorkoutOverview } from './zh-TW/videoWorkoutOverview';
import { views } from './zh-TW/views';
import { weekCompletionModal } from './zh-TW/weekCompletionModal';
import { weeklyGoalsCompletion } from './zh-TW/weeklyGoalsCompletion';
import { weekPlanner } from './zh-TW/weekPlanner';
import { welcomePage } from './zh-TW/welcomePage';
import { welcomeVideoPopup } from './zh-TW/welcomeVideoPopup';
import { workout } from './zh-TW/workout';
import { workoutCompletion } from './zh-TW/workoutCompletion';
import { workoutOverview } from './zh-TW/workoutOverview';
import { workoutSurvey } from './zh-TW/workoutSurvey';
import { workoutV2 } from './zh-TW/workoutV2';

export const zhTW = {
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
