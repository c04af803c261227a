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
