import { useDialog } from '@/components/dialogs/useDialog';
import { I18n } from '@/localisation/I18n';
import { useLeaveWithoutQuestion } from '../../UnsavedChangesGuard';
import { deleteFoodJournal } from '../foodJournals';

/** Asks first; the form closes with its entry. */
export function useDelete() {
  const { openAlert, openLoader, closeLoader, openToast } = useDialog();
  const leave = useLeaveWithoutQuestion();

  const deleteEntry = async (id: string) => {
    openLoader();
    try {
      await deleteFoodJournal(id);
      leave();
    } catch {
      openToast({ toastProps: { type: 'error', message: I18n.t('app.fetchError') }, toastDuration: 5000 });
    } finally {
      closeLoader();
    }
  };

  return (id: string) =>
    openAlert({
      title: I18n.t('app.confirmTitle'),
      buttons: [
        { text: I18n.t('app.confirmCancelLabel'), type: 'cancel' },
        { text: I18n.t('global.delete'), onPress: () => void deleteEntry(id) },
      ],
    });
}
