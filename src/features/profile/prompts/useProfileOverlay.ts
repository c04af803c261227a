import { useEffect, useState } from 'react';

import { useModal } from '@/components/modals/useModal';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { ProfileOverlayModal } from './ProfileOverlayModal';

const KEY = 'profile-overlay';
const remember = () => keyValueStorage.setItem(KEY, 'displayed').catch(() => undefined);

/** Points her to her weekly objectives, once on this phone: when she first reaches them on her first visit. */
export function useProfileOverlay(thresholdReached: boolean) {
  const { openModal } = useModal();
  const [isDue, setIsDue] = useState(false);

  useEffect(() => {
    keyValueStorage.getItem(KEY).then(
      (displayed) => {
        if (displayed !== null) return;
        setIsDue(true);
        void remember();
      },
      () => undefined,
    );
  }, []);

  useEffect(() => {
    if (!isDue || !thresholdReached) return;
    openModal({
      ModalComponent: ProfileOverlayModal,
      modalProps: {
        onPressClose() {
          void remember();
          setIsDue(false);
        },
      },
      disableAnimations: true,
      transparentOverlay: true,
    });
    // Once for each time that both hold.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isDue, thresholdReached]);
}
