import colors from '@/components/theme/colors';
import { getTextStyle } from '@/components/theme/looks';
import { I18n } from '@/localisation/I18n';
import { WorkoutDescription } from '../../description/WorkoutDescription';
import type { FollowAlongWorkout } from '../followAlongWorkout';
import { FollowAlongSection } from './FollowAlongSection';

interface Props {
  workout: FollowAlongWorkout;
  animationDelay: number;
}

const letters = { ...getTextStyle('note'), color: colors.white };

export function FollowAlongDescription({ workout: { translations }, animationDelay }: Props) {
  if (!translations.description) return null;
  return (
    <FollowAlongSection title={I18n.t('followAlong.descriptionTitle')} animationDelay={animationDelay}>
      <WorkoutDescription description={translations.description} color={colors.white} baseStyle={letters} />
    </FollowAlongSection>
  );
}
