import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef } from 'react';

import { closeRoute } from '@/navigation/navigationRef';
import type { RootStackParamList } from '@/navigation/routeParams';
import { closeWithoutSavingConfirm } from '../measurementAlerts';
import type { HandleSubmit } from './useSubmit';

interface Editor {
  handleSubmit: HandleSubmit;
  isSaving: () => boolean;
  /** There is something that she would lose. */
  hasUnsavedChanges: () => boolean;
}

/** Whatever leads back, the button, the phone's own or a swipe, asks before it drops what she typed. */
export function useClose({ handleSubmit, isSaving, hasUnsavedChanges }: Editor) {
  const navigation = useNavigation<StackNavigationProp<RootStackParamList, 'MeasurementTrackerEdit'>>();
  const { key, params } = useRoute<RouteProp<RootStackParamList, 'MeasurementTrackerEdit'>>();
  const mayLeave = useRef(false);

  const leave = (go: () => void) => {
    mayLeave.current = true;
    go();
  };

  const handleCloseOnSubmit = () =>
    leave(() => {
      // A link may have led her elsewhere while it was being saved.
      if (!navigation.isFocused()) closeRoute(key);
      else if (params?.isOpenFromProfile) navigation.replace('MeasurementTrackerEntries');
      else navigation.goBack();
    });

  const ask = useEffectEvent(() => {
    // The end of a save leads on by itself.
    if (isSaving()) return;
    closeWithoutSavingConfirm(
      () => leave(navigation.goBack),
      () => void handleSubmit().then((isSaved) => isSaved && handleCloseOnSubmit()),
    );
  });
  const isAsking = useEffectEvent((action: string) => {
    // A link or the end of her session takes the whole stack away.
    const isStepBack = action === 'GO_BACK' || action === 'POP';
    return isStepBack && !mayLeave.current && (isSaving() || hasUnsavedChanges());
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!isAsking(event.data.action.type)) return;
        event.preventDefault();
        ask();
      }),
    [navigation],
  );

  return { handleClose: () => navigation.goBack(), handleCloseOnSubmit };
}
