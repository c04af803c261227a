import { useRef, useState } from 'react';

import { currentSession } from '@/api/memberSession';
import { useDialog } from '@/components/dialogs/useDialog';
import { I18n } from '@/localisation/I18n';

interface Preference {
  /** As the phone keeps it. */
  stored: boolean;
  /** Tells the backend, then the phone; fails when the backend refuses it. */
  save: (value: boolean) => Promise<unknown>;
}

/** A switch moves at once; it goes back, and says so, when the backend doesn't take the choice. */
export function useBackendPreference({ stored, save }: Preference) {
  const { openToast } = useDialog();
  const [chosen, setChosen] = useState<boolean>();
  const lastSave = useRef<Promise<unknown>>(Promise.resolve());

  const change = async (value: boolean) => {
    const session = currentSession();
    setChosen(value);
    // In the order of her presses: the last one holds, however slow an earlier one is.
    const saving = lastSave.current.then(() => save(value));
    lastSave.current = saving.catch(() => undefined);
    try {
      await saving;
    } catch {
      // Who has signed out meanwhile needn't hear of it.
      if (session.isCurrent) {
        openToast({ toastProps: { type: 'error', message: I18n.t('app.fetchError') }, toastDuration: 5000 });
      }
    }
    // Unless she has pressed again meanwhile.
    setChosen((current) => (current === value ? undefined : current));
  };
  return { value: chosen ?? stored, isChanging: chosen !== undefined, change };
}
