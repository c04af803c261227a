import { Toast } from '@/components/dialogs/Toast';
import { confirmPopup } from '@/components/dialogs/alert';
import { useDialog } from '@/components/dialogs/useDialog';
import { I18n } from '@/localisation/I18n';
import { Section, State } from '../Section';
import { TryButton } from '../TryButton';

const TOASTS = [
  { type: 'success', message: 'progressPictures.uploadSuccess' },
  { type: 'info', message: 'explore.challenge.notification.enabled' },
  { type: 'warning', message: 'app.favoriteError' },
  { type: 'error', message: 'app.fetchError' },
  { type: 'custom', message: 'progressPictures.processing' },
] as const;

export function Dialogs() {
  const { openToast, openLoader, openAlert } = useDialog();

  const showLoader = (minDuration?: number) => {
    const closeLoader = openLoader({ message: I18n.t('progressPictures.loadingMessage'), minDuration });
    setTimeout(closeLoader, 1500);
  };

  return (
    <>
      <Section title="Toast">
        {TOASTS.map(({ type, message }) => (
          <State key={type} name={type} wide>
            <Toast message={I18n.t(message)} type={type} close={() => {}} />
          </State>
        ))}
        <State name="withCloseIcon" wide>
          <Toast message={I18n.t('app.fetchErrorMessage2')} type="info" withCloseIcon close={() => {}} />
        </State>
      </Section>
      <Section title="openToast" note="The newest is at the bottom; the others make room.">
        {TOASTS.map(({ type, message }) => (
          <TryButton
            key={type}
            label={type}
            onPress={() => openToast({ toastProps: { message: I18n.t(message), type }, toastDuration: 3000 })}
          />
        ))}
        <TryButton
          label="until pressed"
          onPress={() =>
            openToast({ toastProps: { message: I18n.t('app.fetchErrorMessage2'), type: 'info', withCloseIcon: true } })
          }
        />
      </Section>
      <Section title="openLoader" note="Closed after 1.5 seconds.">
        <TryButton label="with message" onPress={() => showLoader()} />
        <TryButton label="at least 4 seconds" onPress={() => showLoader(4000)} />
      </Section>
      <Section title="openAlert">
        <TryButton label="plain" onPress={() => openAlert({ title: I18n.t('app.fetchErrorTitle2') })} />
        <TryButton label="confirmPopup" onPress={() => confirmPopup(() => {})} />
        <TryButton
          label="destructive"
          onPress={() =>
            openAlert({
              title: I18n.t('global.defaultConfirmTitle'),
              message: I18n.t('global.defaultConfirmMessage'),
              buttons: [
                { text: I18n.t('global.cancel'), type: 'cancel' },
                { text: I18n.t('global.yes'), type: 'destructive' },
              ],
            })
          }
        />
        <TryButton
          label="long labels"
          onPress={() =>
            openAlert({
              title: I18n.t('global.defaultConfirmTitle'),
              buttons: [
                { text: I18n.t('progressPictures.selectPreviousPicture'), type: 'cancel' },
                { text: I18n.t('progressPictures.choosePicture') },
              ],
            })
          }
        />
      </Section>
    </>
  );
}
