import { Keyboard } from 'react-native';

import { alert } from '@/components/dialogs/alert';
import { useHaptics } from '@/components/press/useHaptics';
import { I18n } from '@/localisation/I18n';
import { useFirstOfBurst } from '@/utils/firstOfBurst';
import { type SetPosition, useWorkoutStore } from '../../workoutSession';

function completeIfOpen(position: SetPosition) {
  const { getWorkoutSetIndexesFromSetIndexes, completeSet } = useWorkoutStore.getState();
  if (!getWorkoutSetIndexesFromSetIndexes(position)?.completed) completeSet(position);
}

/** Ticks a set off and opens it again. */
export function useSetCompletion(position: SetPosition, isWarmup: boolean) {
  const { triggerHaptic } = useHaptics();
  // One for both: the second tap of a double tap would open the set again, and the later ones with it.
  const isFirstPress = useFirstOfBurst();

  const complete = () => {
    if (!isFirstPress()) return;
    Keyboard.dismiss();
    triggerHaptic('impactMedium');
    const { isPaused, isWarmupComplete, skipWarmup } = useWorkoutStore.getState();
    if (isPaused) return;
    if (isWarmup || isWarmupComplete()) {
      completeIfOpen(position);
      return;
    }
    const skipAndComplete = () => {
      skipWarmup();
      completeIfOpen(position);
    };
    alert({
      title: I18n.t('workoutV2.warmupNotCompletedTitle'),
      message: I18n.t('workoutV2.warmupNotCompletedText'),
      buttons: [
        { text: I18n.t('global.no'), type: 'cancel' },
        { text: I18n.t('global.yes'), onPress: skipAndComplete },
      ],
    });
  };

  const uncomplete = () => {
    if (isFirstPress()) useWorkoutStore.getState().uncompleteSet(position);
  };

  return { complete, uncomplete };
}
