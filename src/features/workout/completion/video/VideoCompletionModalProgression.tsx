import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '../../../../components/animations/intoView';
import { FadeInImage } from '../../../../components/images/FadeInImage';
import { Loader } from '../../../../components/loaders/Loader';
import { BlurWrapper } from '../../../../components/press/BlurWrapper';
import { ProgressRing } from '../../../../components/progress/ProgressRing';
import { Text } from '../../../../components/text/Text';
import colors from '../../../../components/theme/colors';
import { isLHeight } from '../../../../components/theme/metrics';
import { commonStyles } from '../../../../components/theme/styles/commonStyles';
import { useGetProgramProgressionSummaryQuery } from '../../../../definitions/graphql/generated';
import { I18n } from '../../../../localisation/I18n';
import { CIRCULAR_PROGRESS_BG_COLOR, CIRCULAR_PROGRESS_SIZE } from '../page/completionStyles';

interface Props {
  /** Done again: how far she is in the programme has not changed. */
  redo: boolean;
  /** Empty for a workout of no programme. */
  programId: string;
  programTitle: string;
  influencerPictureUri: string;
}

const comeIn = slideIntoView({ translation: 40, delay: 700 });

/** How much of her programme is done, with its trainer. */
export function VideoCompletionModalProgression({ redo, programId, programTitle, influencerPictureUri }: Props) {
  const query = useGetProgramProgressionSummaryQuery({ programId }, { enabled: Boolean(programId) && !redo });
  if (!programId) return null;
  const percentage = query.data?.programProgressionSummary.completionPercentage ?? 0;
  const hasFailed = query.isError && !query.data;

  const title = (
    <View style={[styles.title, redo && styles.centred]}>
      <Text look="caption" size={12} color={colors.yellow2}>
        {I18n.t('workout.complete.program')}
      </Text>
      <Text look="subtitle" size={15} color={colors.white} align={redo ? 'center' : 'left'} numberOfLines={3} style={styles.name}>
        {programTitle}
      </Text>
    </View>
  );
  return (
    <Animated.View pointerEvents="none" style={[styles.block, comeIn]}>
      {redo ? null : (
        <ProgressRing
          size={CIRCULAR_PROGRESS_SIZE}
          strokeWidth={6}
          percentage={percentage}
          color={colors.yellow2}
          trackColor={CIRCULAR_PROGRESS_BG_COLOR}
        >
          <BlurWrapper style={[commonStyles.absoluteFill, styles.glass]} />
          {query.isLoading ? (
            <Loader size="small" color={colors.yellow2} />
          ) : (
            <Text look="subtitle" size={18} color={colors.white}>
              {hasFailed ? '?' : `${Math.round(percentage)}%`}
            </Text>
          )}
        </ProgressRing>
      )}
      {title}
      {influencerPictureUri ? (
        <FadeInImage source={{ uri: influencerPictureUri }} style={styles.trainer} />
      ) : null}
    </Animated.View>
  );
}

const trainerSize = isLHeight ? 110 : 90;

const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    right: -30,
    bottom: 34,
    left: -30,
    height: 130,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  glass: { overflow: 'hidden', borderRadius: CIRCULAR_PROGRESS_SIZE / 2 },
  title: { flex: 1 },
  centred: { alignItems: 'center', paddingLeft: 40 },
  name: { textTransform: 'capitalize' },
  trainer: { width: trainerSize, height: trainerSize, overflow: 'hidden', borderRadius: trainerSize / 2 },
});
