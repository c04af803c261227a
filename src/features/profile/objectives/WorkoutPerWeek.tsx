import { useWorkoutPerWeek } from '@/features/weeklyGoals/weeklyObjectives';
import { I18n } from '@/localisation/I18n';
import { isChinese } from '@/localisation/languages';
import { ObjectiveCard, type ObjectiveCardProps } from './ObjectiveCard';

interface Props extends ObjectiveCardProps {
  numberOfWorkoutThisWeek?: number;
}

export function WorkoutPerWeek({ numberOfWorkoutThisWeek, ...card }: Props) {
  const { workoutsPerWeekObjective, saveNewObjective } = useWorkoutPerWeek();
  return (
    <ObjectiveCard
      {...card}
      name="workouts"
      title={I18n.t('profile.workoutsDoneTitle')}
      figure={numberOfWorkoutThisWeek}
      objective={workoutsPerWeekObjective}
      saveNewObjective={saveNewObjective}
      textLeft={isChinese(I18n) ? I18n.t('profile.workoutsCompletedLabelLeft') : undefined}
      textRight={I18n.t('profile.workoutsCompletedLabel')}
      choices={{
        title: I18n.t('profile.updateWorkoutPerWeekTitle'),
        description: I18n.t('profile.updateWorkoutPerWeekDescription'),
        minimumValue: 2,
        maximumValue: 10,
        step: 1,
      }}
    />
  );
}
