import { alert } from '@/components/dialogs/alert';
import { I18n } from '@/localisation/I18n';
import { links } from '@/platform/links';

/** Says so when nothing on the phone opens it. */
export async function openLink(url: string): Promise<void> {
  try {
    await links.open(url);
  } catch {
    alert({ title: I18n.t('app.fetchErrorTitle'), message: I18n.t('app.fetchError') });
  }
}
