import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import type { IconName } from '@/components/icons/shapes';
import { useModal } from '@/components/modals/useModal';
import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import type { FullWorkoutFieldsFragment } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import { getFormattedDuration, getPlannedMinutes } from '@/utils/durations';
import { navigateToWorkout } from '../../navigateToWorkout';
import { WorkoutPicture } from '../../WorkoutPicture';
import { getItemEquipmentLabel } from '../../workoutLabels';

interface Props {
  workout: FullWorkoutFieldsFragment;
}

const LEVELS = ['beginner', 'intermediate', 'advanced'] as const;

/** A stretching workout; a press opens it over the completion page. */
export function RecoveryPopupItem({ workout }: Props) {
  const navigation = useNavigation();
  const { closeModal } = useModal();
  const { level, translations } = workout;
  const hideSeconds = true;
  // Such as "30′", without the space that follows each part. Empty if the workout has no planned duration.
  const duration = getFormattedDuration(getPlannedMinutes(workout) * 60, hideSeconds).trim();
  const levelName = LEVELS[(level ?? 0) - 1];

  const open = () => {
    closeModal();
    navigateToWorkout({ navigation, workoutId: workout.id, workout, workoutOrigin: 'coolDown' });
  };
  return (
    <TouchableScale onPress={open} style={styles.card}>
      <View style={styles.picture}>
        <WorkoutPicture workout={workout} />
      </View>
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text look="cardTitle" numberOfLines={3} style={styles.title}>
            {translations.title}
          </Text>
          <Icon name="arrow-right" size={14} color={colors.v2.purple} />
        </View>
        <View style={styles.chips}>
          {duration ? <Chip icon="stopwatch" text={duration} /> : null}
          <Chip icon="dumbbell" text={getItemEquipmentLabel(workout)} />
          {levelName ? <Chip icon="bars" text={I18n.t(`followAlong.${levelName}`)} /> : null}
        </View>
      </View>
    </TouchableScale>
  );
}

function Chip({ icon, text }: { icon: IconName; text: string }) {
  return (
    <View style={styles.chip}>
      <Icon name={icon} size={16} color={colors.violetLight} />
      <Text look="note" numberOfLines={1} style={styles.chipText}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginBottom: 20, borderRadius: 20, backgroundColor: withAlpha(colors.white, 0.65) },
  picture: { width: 120, height: 120, borderRadius: 20, overflow: 'hidden', backgroundColor: colors.v2.purpleLight2 },
  texts: { flex: 1, justifyContent: 'center', gap: 12, padding: 14 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  chip: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  chipText: { flexShrink: 1, textTransform: 'capitalize' },
});
