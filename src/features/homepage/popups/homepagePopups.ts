import { ConfettiForeground } from '@/components/decoration/ConfettiForeground';
import { useModal, type ModalParams } from '@/components/modals/useModal';
import { SetNewPasswordModal } from '@/features/setNewPassword/SetNewPasswordModal';
import { FacebookCommunityPopup } from './FacebookCommunityPopup';
import { FirstStepsCompletionModal } from './FirstStepsCompletionModal';
import { OngoingWorkoutModal } from './OngoingWorkoutModal';
import { ProgramCompletionModal } from './programCompletion/ProgramCompletionModal';
import { ProgramStartedModal } from './ProgramStartedModal';
import { WeekCompletionModal } from './weekCompletion/WeekCompletionModal';
import { WelcomeVideoPopup } from './WelcomeVideoPopup';

/**
 * How each popup of the home screen comes in; `nextPopup.ts` tells when. Functions, so that none
 * loads earlier.
 */
const popups = {
  setNewPassword: () => ({ ModalComponent: SetNewPasswordModal, position: 'bottom', blurOverlay: true }),
  /** Writes `welcomeVideoPopupSeen` as it opens: the first tour waits for that. */
  welcomeVideo: () => ({ ModalComponent: WelcomeVideoPopup, position: 'bottom', disableOverlayAction: true }),
  firstStepsCompletion: () => ({ ModalComponent: FirstStepsCompletionModal, position: 'center' }),
  /** Takes `ongoingWorkout` and `ongoingWorkoutManager`. */
  ongoingWorkout: () => ({ ModalComponent: OngoingWorkoutModal, position: 'bottom', blurOverlay: true }),
  programCompletion: () => ({ ModalComponent: ProgramCompletionModal, ModalForeground: ConfettiForeground, blurOverlay: true }),
  weekCompletion: () => ({ ModalComponent: WeekCompletionModal, ModalForeground: ConfettiForeground, blurOverlay: true }),
  /** Takes `isReminder`. */
  programStarted: () => ({ ModalComponent: ProgramStartedModal, blurOverlay: true }),
  /** Opened by the last of the first steps. */
  communityGroup: () => ({ ModalComponent: FacebookCommunityPopup, position: 'bottom', gestureThreshold: 75, blurOverlay: true }),
} satisfies Record<string, () => ModalParams>;

type HomepagePopup = keyof typeof popups;

/** Opens a popup by its name. */
export function useHomepagePopups() {
  const { openModal } = useModal();
  return (name: HomepagePopup, modalProps?: object) => openModal({ ...popups[name](), modalProps } as ModalParams);
}
