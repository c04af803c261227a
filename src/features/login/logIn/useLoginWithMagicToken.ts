import { useEffect, useRef } from 'react';

import { I18n } from '../../../localisation/I18n';
import { useAuthStore } from '../../../store/modules/auth';
import { useProfileStore } from '../../../store/modules/userProfile';
import { useSignInFeedback } from '../useSignInFeedback';

/** Signs in with the token of a mailed link; the home screen may then ask for a new password. */
export function useLoginWithMagicToken(magicToken: string | undefined, openNewPasswordPopup: boolean) {
  const { showToast, underLoader } = useSignInFeedback();
  const seenToken = useRef<string>(undefined);

  useEffect(() => {
    // React may run an effect twice, but a token is good for one sign-in.
    if (seenToken.current === magicToken) return;
    seenToken.current = magicToken;
    if (!magicToken) return;
    void underLoader(
      async () => {
        // The home screen looks for it as soon as she is signed in.
        useProfileStore.setState({ openNewPasswordPopup });
        await useAuthStore.getState().loginWithMagicToken({ magicToken });
      },
      () => {
        useProfileStore.setState({ openNewPasswordPopup: false });
        showToast('warning', I18n.t('login.wrongMagicToken'));
      },
    );
    // The token alone starts a sign-in.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [magicToken]);
}
