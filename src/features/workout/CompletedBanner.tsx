import { StyleSheet, View } from 'react-native';

import { CheckMark } from '@/components/icons/CheckMark';
import { BlurWrapper } from '@/components/press/BlurWrapper';
import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import { getFormattedDate } from '@/utils/date';

/** Tells on a workout's picture when the member last did it. */
export function CompletedBanner({ date, inCapitals = true }: { date: string; inCapitals?: boolean }) {
  const completed = I18n.t('explore.hotWorkoutsThumbnails.completed');
  return (
    <BlurWrapper style={styles.banner} blurType="light" blurAmount={6}>
      <View style={styles.line}>
        <Text look="subtitle" size={11} color={colors.white}>
          {completed.charAt(0).toUpperCase() + completed.slice(1)}
        </Text>
        <CheckMark width={11} height={8} />
      </View>
      <Text look={inCapitals ? 'caption' : 'note'} size={9} weight="semibold" color={colors.white}>
        {getFormattedDate(date, 'll')}
      </Text>
    </BlurWrapper>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    paddingTop: 4,
    paddingBottom: 5,
    backgroundColor: withAlpha(colors.v2.black1, 0.55),
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
