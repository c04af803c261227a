import { I18n } from '../../localisation/I18n';
import { useInterfaceStore } from '../../store/modules/interface';

/** Fetches under the full-screen loader. A failure tells the member and opens nothing. */
export async function underLoader<Result>(fetch: () => Promise<Result>, open?: (result: Result) => void): Promise<void> {
  const { openLoader, closeLoader, flashToast } = useInterfaceStore.getState();
  openLoader();
  try {
    const result = await fetch();
    closeLoader();
    open?.(result);
  } catch {
    closeLoader();
    flashToast({ toastProps: { message: I18n.t('app.fetchError'), type: 'warning' }, toastDuration: 3500 });
  }
}
