import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { alert } from '@/components/dialogs/alert';
import { I18n } from '@/localisation/I18n';

/** A link to a page replaces all screens: a class that it would end unrecorded asks first. */
export function useQuestionBeforeLink(isCompleting: boolean): void {
  const navigation = useNavigation();
  const isRunning = useEffectEvent(() => navigation.isFocused() && !isCompleting);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (action.type !== 'RESET' || !isRunning()) return;
        event.preventDefault();
        const quit = () => navigation.dispatch(action);
        alert({
          title: I18n.t('followAlong.quitWorkoutModal.title'),
          buttons: [
            { text: I18n.t('followAlong.quitWorkoutModal.quitButton'), type: 'destructive', onPress: quit },
            { text: I18n.t('followAlong.quitWorkoutModal.resumeButton'), type: 'cancel' },
          ],
        });
      }),
    [navigation],
  );
}
