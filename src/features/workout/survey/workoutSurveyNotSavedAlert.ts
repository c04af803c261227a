import { alert } from '@/components/dialogs/alert';
import { I18n } from '@/localisation/I18n';

export const workoutSurveyNotSavedAlert = ({ onClose, onConfirm }: { onClose: () => void; onConfirm: () => void }) =>
  alert({
    title: I18n.t('workoutSurvey.closeWithoutSavingPopup.title'),
    message: I18n.t('workoutSurvey.closeWithoutSavingPopup.subtitle'),
    buttons: [
      { text: I18n.t('workoutSurvey.closeWithoutSavingPopup.dontSave'), type: 'destructive', onPress: onClose },
      { text: I18n.t('workoutSurvey.closeWithoutSavingPopup.saveRatings'), onPress: onConfirm },
    ],
  });
