import { useEffect, useState, type ReactNode } from 'react';

import { requestMagicLoginFromEmail } from '@/api/auth/magicToken';
import { Loader } from '@/components/loaders/Loader';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import type { Locale } from '@/localisation/languages';
import { useAuthStore } from '@/store/modules/auth';
import { useSettingsStore } from '@/store/modules/userSettings';
import { switchBackend } from './switchBackend';

/** Lina signs in with the link that she is mailed: the gallery holds no password. */
async function signIn() {
  // The backend answers in the language of the page.
  useSettingsStore.setState({ locale: I18n.locale as Locale });
  await requestMagicLoginFromEmail('lina@veza.test', false);
  const magicToken = (await switchBackend('outbox')).at(-1)?.token ?? '';
  await useAuthStore.getState().loginWithMagicToken({ magicToken });
}

/** A link works once, and so does its request. */
let signedIn: Promise<void> | undefined;

/** For pieces that need a member. */
export function SignedIn({ children }: { children: ReactNode }) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    signedIn ??= signIn();
    signedIn.then(() => setIsReady(true), console.error);
  }, []);
  return isReady ? children : <Loader color={colors.v2.purple} />;
}
