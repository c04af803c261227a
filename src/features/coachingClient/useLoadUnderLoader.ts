import { useRef } from 'react';

import { useDialog } from '@/components/dialogs/useDialog';
import { I18n } from '@/localisation/I18n';

/** Tells whether no newer load has begun. */
type IsLatest = () => boolean;

/** Runs a load under the full-screen loader and tells her when it fails: then it answers false. */
export function useLoadUnderLoader() {
  const { openLoader, closeLoader, openToast } = useDialog();
  const latest = useRef(0);

  return async (load: (isLatest: IsLatest) => Promise<void>): Promise<boolean> => {
    const mine = ++latest.current;
    const isLatest = () => latest.current === mine;
    openLoader();
    const hasSucceeded = await load(isLatest).then(
      () => true,
      () => false,
    );
    if (!hasSucceeded) {
      openToast({ toastProps: { message: I18n.t('app.fetchError'), type: 'warning' }, toastDuration: 5000 });
    }
    if (isLatest()) closeLoader();
    return hasSucceeded;
  };
}
