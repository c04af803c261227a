import { useActiveTimePerWeek } from '@/features/weeklyGoals/weeklyObjectives';
import { I18n } from '@/localisation/I18n';
import { ObjectiveCard, type ObjectiveCardProps } from './ObjectiveCard';

interface Props extends ObjectiveCardProps {
  /** In whole minutes. */
  activeTimeThisWeek?: number;
}

export function ActiveTimePerWeek({ activeTimeThisWeek, ...card }: Props) {
  const { activeTimePerWeekObjective, saveNewObjective } = useActiveTimePerWeek();
  return (
    <ObjectiveCard
      {...card}
      name="active_time"
      title={I18n.t('profile.trainingTimeTitle')}
      figure={activeTimeThisWeek}
      objective={activeTimePerWeekObjective}
      saveNewObjective={saveNewObjective}
      textRight={I18n.t('global.duration.minuteAbbreviated')}
      choices={{
        title: I18n.t('profile.updateActiveTimePerWeekTitle'),
        description: I18n.t('profile.updateActiveTimePerWeekDescription'),
        minimumValue: 30,
        maximumValue: 300,
        step: 10,
      }}
    />
  );
}
