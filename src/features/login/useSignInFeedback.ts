import { useRef } from 'react';

import { type ToastType, useDialog } from '@/components/dialogs/useDialog';
import { I18n } from '@/localisation/I18n';
import type { LoaderOptions } from '@/store/modules/interface';

type Dialogs = ReturnType<typeof useDialog>;

async function runUnderLoader(
  { openLoader, closeLoader }: Dialogs,
  action: () => Promise<void>,
  onFailure: () => void,
  options?: LoaderOptions,
) {
  openLoader(options);
  try {
    await action();
  } catch {
    onFailure();
  } finally {
    closeLoader();
  }
}

/** How the sign-in screens answer: a toast of five seconds, and a loader that always goes again. */
export function useSignInFeedback() {
  const dialogs = useDialog();
  const lastToast = useRef<string>(undefined);
  const isBusy = useRef(false);

  const showToast = (type: ToastType, message: string) => {
    lastToast.current = dialogs.openToast({ toastProps: { type, message }, toastDuration: 5000 });
  };
  const showFetchError = () => showToast('warning', I18n.t('app.fetchError'));

  return {
    showToast,
    showFetchError,
    underLoader: async (action: () => Promise<void>, onFailure = showFetchError, options?: LoaderOptions) => {
      // A double tap is quicker than the loader that covers the button.
      if (isBusy.current) return;
      isBusy.current = true;
      // A new attempt takes back the answer to the one before.
      if (lastToast.current) dialogs.closeToast(lastToast.current);
      await runUnderLoader(dialogs, action, onFailure, options);
      isBusy.current = false;
    },
  };
}
