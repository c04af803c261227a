import { I18n } from '@/localisation/I18n';
import { useInterfaceStore } from '@/store/modules/interface';

/** Fetches under the full-screen loader. A failure tells the member and opens nothing; nor does what she didn't wait for. */
export async function underLoader<Result>(fetch: () => Promise<Result>, open?: (result: Result) => void): Promise<void> {
  const { openLoader, closeLoader, flashToast } = useInterfaceStore.getState();
  let isAwaited = true;
  openLoader({
    onDismiss: () => {
      isAwaited = false;
    },
  });
  try {
    const result = await fetch();
    if (!isAwaited) return;
    closeLoader();
    open?.(result);
  } catch {
    if (!isAwaited) return;
    closeLoader();
    flashToast({ toastProps: { message: I18n.t('app.fetchError'), type: 'warning' }, toastDuration: 3500 });
  }
}
