import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { Icon } from '@/components/icons/Icon';
import { FadeInImage } from '@/components/images/FadeInImage';
import { TouchableScale } from '@/components/press/TouchableScale';
import { useHaptics } from '@/components/press/useHaptics';
import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { onboardingQuoteFont } from '@/components/theme/fonts';
import { I18n } from '@/localisation/I18n';
import { logEvent } from '@/utils/analytics';
import { getEquipments, getProgramColor, type RecommendedProgram } from '../recommendedProgram';
import { getPortrait } from './portraits';
import { ProgramRecommendationProperties } from './ProgramRecommendationProperties';
import { SvgBackgroundShape } from './SvgBackgroundShape';

interface Props {
  program: RecommendedProgram;
  setChosenProgram: (program: RecommendedProgram) => void;
}

/** The card of the recommended programme, or of the one chosen instead. A press anywhere on it opens the programme's page. */
export function ProgramRecommendationDetails({ program, setChosenProgram }: Props) {
  const navigation = useNavigation();
  const { triggerHaptic } = useHaptics();
  const color = getProgramColor(program);
  const { source, isCutOut } = getPortrait(program.author?.firstName);

  const onPressInfo = () => {
    triggerHaptic('clockTick');
    void logEvent('onboarding_recommendation_program_info', { programId: program.id });
    navigation.navigate('Program', {
      programId: program.id,
      onSelectProgram: (chosen) => {
        setChosenProgram(chosen);
        navigation.goBack();
      },
    });
  };

  return (
    <Animated.View style={slideIntoView({ delay: 100 })}>
      <TouchableScale activeScale={0.97} onPress={onPressInfo} style={[styles.card, { backgroundColor: withAlpha(color, 0.2) }]}>
        <View pointerEvents="none" style={styles.portrait}>
          <SvgBackgroundShape color={colors.white} />
          <FadeInImage key={source} source={source} style={isCutOut ? styles.picture : styles.placeholder} />
        </View>
        <View style={styles.info}>
          <Icon name="info" size={20} color={color} style={styles.infoIcon} />
        </View>
        <View style={styles.heading}>
          <Text look="heading" style={styles.title}>
            {program.translations.title}
          </Text>
          {program.author ? (
            <Text look="subtitle" color={color} style={styles.trainer}>
              {I18n.t('onboarding.programRecommendation.with', { trainer: program.author.firstName })}
            </Text>
          ) : null}
        </View>
        <ProgramRecommendationProperties
          minWorkoutDuration={program.minDuration}
          maxWorkoutDuration={program.maxDuration}
          difficulty={program.level}
          minDaysPerWeek={program.minDays}
          maxDaysPerWeek={program.maxDays}
          equipments={getEquipments(program)}
          mainColor={color}
        />
      </TouchableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, paddingBottom: 16, borderRadius: 26, overflow: 'hidden' },
  portrait: { position: 'absolute', right: -66, bottom: 0, width: 300, height: 300 },
  picture: { width: 300, height: 300 },
  placeholder: { width: 210, height: 210, marginTop: 50, marginLeft: 48, borderRadius: 105, overflow: 'hidden' },
  info: {
    position: 'absolute',
    top: -44,
    right: -44,
    width: 92,
    height: 92,
    borderRadius: 46,
    backgroundColor: colors.white,
  },
  infoIcon: { position: 'absolute', bottom: 16, left: 16 },
  heading: { gap: 2, marginBottom: 18 },
  title: { marginRight: 44, textTransform: 'uppercase' },
  trainer: { fontFamily: onboardingQuoteFont.bold },
});
