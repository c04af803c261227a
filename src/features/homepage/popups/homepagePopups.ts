import { ConfettiForeground } from '../../../components/decoration/ConfettiForeground';
import { useModal, type ModalParams } from '../../../components/modals/useModal';
import { SetNewPasswordModal } from '../../setNewPassword/SetNewPasswordModal';

const celebration = (): ModalParams => ({ ModalForeground: ConfettiForeground, blurOverlay: true });

/**
 * How each popup of the home screen comes in; `nextPopup.ts` tells when. A popup plugs in here, with its
 * `ModalComponent`: a line without one opens nothing and counts nothing as seen. Functions, so that none loads earlier.
 */
const popups = {
  setNewPassword: () => ({ ModalComponent: SetNewPasswordModal, position: 'bottom', blurOverlay: true }),
  /** Writes `welcomeVideoPopupSeen` as it opens: the first tour waits for that. */
  welcomeVideo: () => ({ position: 'bottom', disableOverlayAction: true }),
  firstStepsCompletion: () => ({ position: 'center' }),
  /** Takes `ongoingWorkout` and `ongoingWorkoutManager`. */
  ongoingWorkout: () => ({ position: 'bottom', blurOverlay: true }),
  programCompletion: celebration,
  weekCompletion: celebration,
  /** Takes `isReminder`. */
  programStarted: () => ({ blurOverlay: true }),
  /** Opened by the last of the first steps. */
  communityGroup: () => ({ position: 'bottom', gestureThreshold: 75, blurOverlay: true }),
} satisfies Record<string, () => ModalParams>;

export type HomepagePopup = keyof typeof popups;

/** Opens a popup by its name, and tells whether there is one. */
export function useHomepagePopups() {
  const { openModal } = useModal();
  return (name: HomepagePopup, modalProps?: object): boolean => {
    const params: ModalParams = popups[name]();
    if (!params.ModalComponent) return false;
    openModal({ ...params, modalProps });
    return true;
  };
}
