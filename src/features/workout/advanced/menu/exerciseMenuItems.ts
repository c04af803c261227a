import type { IconName } from '@/components/icons/shapes';
import { I18n } from '@/localisation/I18n';
import { canSwap } from '../../workoutLabels';
import type { CircuitExercise, Exercise } from '../../workoutSession';
import type { ExerciseMenuVariant } from './ExerciseMenu';

export interface ExerciseMenuActions {
  /** As it is played. */
  exercise: Exercise;
  circuitExercise: CircuitExercise;
  isWarmup: boolean;
  /** "original" when absent. */
  variant?: ExerciseMenuVariant;
  openExerciseInfoModal: () => void;
  openWorkoutHistoryModal: () => void;
  selectAlternative: () => void;
  openPrefillSet: () => void;
  /** Only while the workout runs. */
  markAllSetsCompleted?: () => void;
}

interface ExerciseMenuItem {
  actionKey: string;
  actionTitle: string;
  icon: IconName;
  event: string;
  run: () => void;
}

/** For screen readers: a workout has one menu an exercise. */
export const getMenuName = ({ exercise }: ExerciseMenuActions) =>
  `${I18n.t('workoutV2.quickMenu.title')}: ${exercise.translations.title}`;

/** What can be done with an exercise now: before the start its sets can be filled in, later they can be ticked off. */
export function listMenuItems(actions: ExerciseMenuActions, isStarted: boolean): ExerciseMenuItem[] {
  const items: (ExerciseMenuItem & { isOffered: boolean })[] = [
    {
      actionKey: 'viewExerciseInfo',
      actionTitle: I18n.t('workoutV2.quickMenu.viewExerciseInfo'),
      icon: 'info',
      event: 'workout_advanced_menu_view_exercise_info',
      isOffered: true,
      run: actions.openExerciseInfoModal,
    },
    {
      actionKey: 'showExerciseHistory',
      actionTitle: I18n.t('workoutV2.quickMenu.showExerciseHistory'),
      icon: 'clock',
      event: 'workout_advanced_menu_exercise_history',
      isOffered: true,
      run: actions.openWorkoutHistoryModal,
    },
    {
      actionKey: 'markAllSetsCompleted',
      actionTitle: I18n.t('workoutV2.quickMenu.markAllSetsCompleted'),
      icon: 'check',
      event: 'workout_advanced_menu_all_sets_complete',
      isOffered: isStarted,
      run: () => actions.markAllSetsCompleted?.(),
    },
    {
      actionKey: 'prefillWeightsAndReps',
      actionTitle: I18n.t('workout.prefillWeightsAndReps'),
      icon: 'edit',
      event: 'workout_prefill_set_menu_open',
      isOffered: !isStarted && !actions.isWarmup,
      run: actions.openPrefillSet,
    },
    {
      actionKey: 'selectAlternative',
      actionTitle: I18n.t('workout.toggleAlternative'),
      icon: 'swap',
      event: 'workout_advanced_menu_select_alternative',
      isOffered: canSwap(actions.circuitExercise),
      run: actions.selectAlternative,
    },
  ];
  return items.filter(({ isOffered }) => isOffered);
}
