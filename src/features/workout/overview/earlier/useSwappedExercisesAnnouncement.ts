import { useEffect, useEffectEvent } from 'react';

import { useModal } from '@/components/modals/useModal';
import { useSettingsStore } from '@/store/modules/userSettings';
import { SwappedExercisesSavedAnnouncement } from './SwappedExercisesSavedAnnouncement';

/** Tells a member of earlier versions, once, that her swaps are kept now. */
export function useSwappedExercisesAnnouncement() {
  const { openModal } = useModal();
  const announce = useEffectEvent(() => {
    const { swappedExercisesAnnouncementSeen, setSwappedExercisesAnnouncementSeen } = useSettingsStore.getState();
    if (swappedExercisesAnnouncementSeen) return;
    openModal({ ModalComponent: SwappedExercisesSavedAnnouncement, position: 'center' });
    setSwappedExercisesAnnouncementSeen(true);
  });
  useEffect(() => announce(), []);
}
