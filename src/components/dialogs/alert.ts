import { I18n } from '@/localisation/I18n';

export interface AlertButton {
  text: string;
  /** Run before the alert closes. */
  onPress?: () => void;
  type?: 'default' | 'cancel' | 'destructive';
}

export interface AlertProps {
  title: string;
  message?: string;
  /** Left to right; one that says "OK" when absent. */
  buttons?: AlertButton[];
  /** A tap outside closes it without an answer. True when absent. */
  cancellable?: boolean;
}

type AlertPresenter = (alert: AlertProps) => void;

let presentAlert: AlertPresenter | undefined;
let closeAlert: (() => void) | undefined;

/** The dialog layer registers here what shows and closes an alert. */
export function setAlertFunctions(presenter: AlertPresenter, dismiss: () => void) {
  presentAlert = presenter;
  closeAlert = dismiss;
}

/** As a tap outside does: without an answer, unless the alert wants one. */
export const dismissAlert = () => closeAlert?.();

/** For code without a component; components take `openAlert` of `useDialog`. */
export function alert(props: AlertProps) {
  if (presentAlert) presentAlert(props);
  else if (__DEV__) console.warn('Alert called before the UI was ready.');
}

/** Asks "Are you sure ?" before `onConfirm` runs. */
export function confirmPopup(
  onConfirm: () => void,
  onCancel?: () => void,
  title?: string,
  message?: string,
  confirmLabel?: string,
  cancelLabel?: string,
  cancellable?: boolean,
) {
  alert({
    title: title || I18n.t('app.confirmTitle'),
    message,
    buttons: [
      { text: cancelLabel || I18n.t('app.confirmCancelLabel'), type: 'cancel', onPress: onCancel },
      { text: confirmLabel || I18n.t('app.confirmValidateLabel'), type: 'default', onPress: onConfirm },
    ],
    cancellable: cancellable === true,
  });
}
