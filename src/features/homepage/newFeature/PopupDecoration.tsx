import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { dropShadow } from '@/components/theme/shadows';
import { EXERTION_LEVELS, ExertionFace, Star } from '@/features/workout/surveyDrawings';
import { I18n } from '@/localisation/I18n';
import { isChinese } from '@/localisation/languages';

/**
 * A miniature of the survey after a workout, with its five answers enlarged. The popup lays these out in a row over the survey.
 */
export const PopupDecoration = () => (
  <>
    <MiniWorkoutSurvey />
    {EXERTION_LEVELS.map((level) => (
      <View key={level} aria-hidden style={styles.bubble}>
        <ExertionFace level={level} size={30} />
      </View>
    ))}
  </>
);

const MiniWorkoutSurvey = () => (
  <View aria-hidden pointerEvents="none" style={styles.survey}>
    <Text look="label" size={10} align="center">
      {I18n.t('workoutSurvey.aboutYourExperience')}
    </Text>
    <Prompt>{I18n.t('workoutSurvey.tapEmojiToRate')}</Prompt>
    {/* Room for the five answers, which lie over the survey. For looks only, it is lower in Chinese. */}
    <View style={{ height: isChinese(I18n) ? 65 : 70 }} />
    <Prompt>{I18n.t('workoutSurvey.rateThisWorkout')}</Prompt>
    <View style={styles.stars}>
      {[1, 2, 3, 4, 5].map((star) => (
        <Star key={star} width={30} height={30} useGradient={false} layout="light" />
      ))}
    </View>
  </View>
);

const Prompt = ({ children }: { children: string }) => (
  <View style={styles.prompt}>
    <Text look="note" size={8} style={styles.promptText}>
      {children}
    </Text>
    <Icon name="arrow-down" size={8} strokeWidth={2} color={colors.v2.purple} />
  </View>
);

const styles = StyleSheet.create({
  survey: {
    position: 'absolute',
    bottom: -35,
    left: 66,
    width: 194,
    height: 180,
    gap: 4,
    paddingTop: 14,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.v2.gray3,
    borderRadius: 14,
    backgroundColor: colors.v2.pinkUltraLight,
  },
  prompt: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
  promptText: { textTransform: 'capitalize' },
  stars: { flexDirection: 'row', justifyContent: 'space-between' },
  bubble: {
    alignSelf: 'flex-start',
    marginTop: 74,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 38,
    backgroundColor: withAlpha(colors.white, 0.75),
    boxShadow: dropShadow(6, 14, colors.v2.purple, 0.2),
  },
});
