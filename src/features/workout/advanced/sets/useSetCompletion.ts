import { Keyboard } from 'react-native';

import { alert } from '@/components/dialogs/alert';
import { useHaptics } from '@/components/press/useHaptics';
import { I18n } from '@/localisation/I18n';
import { useFirstOfBurst } from '@/utils/firstOfBurst';
import { type SetPosition, useWorkoutStore } from '../../workoutSession';

function completeIfOpen(position: SetPosition) {
  const { getWorkoutSetIndexesFromSetIndexes: findSet, completeSet } = useWorkoutStore.getState();
  if (!findSet(position)?.completed) completeSet(position);
}

/** Returns a function that ticks the set off, and one that undoes this. */
export function useSetCompletion(position: SetPosition, isWarmup: boolean) {
  const { triggerHaptic } = useHaptics();
  // One guard for both functions. Otherwise the second tap of a double tap would undo the first. That would also reopen the later
  // sets of the circuit, as `uncompleteSet` always does.
  const isFirstPress = useFirstOfBurst();

  const complete = () => {
    if (!isFirstPress()) return;
    Keyboard.dismiss();
    triggerHaptic('impactMedium');
    const { isPaused, isWarmupComplete, skipWarmup } = useWorkoutStore.getState();
    // In a paused workout, the press is only felt. The member has to resume the workout first.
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
