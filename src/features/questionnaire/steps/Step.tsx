import { useEffect, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { OnboardingButton } from '@/components/buttons/OnboardingButton';
import { OnboardingButtonIcon } from '@/components/buttons/OnboardingButtonIcon';
import { ArrivalShield } from '@/components/screen/ArrivalShield';
import { OUT_OF_REACH } from '@/components/screen/outOfReach';
import { GrowthLimit, Text } from '@/components/text/Text';
import { I18n } from '@/localisation/I18n';
import { isChinese } from '@/localisation/languages';
import { setCurrentScreen } from '@/utils/analytics';
import { onboardingStepStyles } from './onboardingStepStyles';
import { useRecommendationQuestions } from './RecommendationQuestionsProvider';
import { LAST_STEP, steps } from './steps';
import { BUTTON_ARRIVAL_MS, useTitleAnimations } from './useStepAnimations';

export type AnimatedStyle = ComponentProps<typeof Animated.View>['style'];

/** A question doesn't scroll: its title keeps its size, so that the choices have room to grow a little. */
const CHOICES_GROW = 1.2;

interface Props {
  assignedStep: number;
  title: string;
  /** Of the title, as the questionnaire opens. */
  titleEntrance?: AnimatedStyle;
  children: ReactNode;
  confirmText?: string;
  onConfirm: () => void;
  /** There is nothing to confirm yet. */
  disabled?: boolean;
  /** The choice is still moving. */
  silentlyDisabled?: boolean;
  buttonStyles: AnimatedStyle;
}

/** One question: its title, the choices and the button that goes on. All of them stay; only the current one is there for her. */
export function Step(props: Props) {
  const { assignedStep, title, titleEntrance, children, onConfirm, disabled = false, silentlyDisabled = false } = props;
  const { confirmText = I18n.t('global.choose'), buttonStyles } = props;
  const isCurrent = useRecommendationQuestions().currentStep === assignedStep;
  const isLast = assignedStep === LAST_STEP;
  const { titleAnimatedStyles } = useTitleAnimations({ assignedStep });

  useEffect(() => setCurrentScreen(steps[assignedStep].screen), [assignedStep]);

  return (
    <View
      {...(isCurrent ? {} : OUT_OF_REACH)}
      pointerEvents={isCurrent ? 'box-none' : 'none'}
      // In a browser the texts of a disabled button take presses also in a layer that takes none.
      style={[onboardingStepStyles.stepContainer, isCurrent && styles.uppermost]}
    >
      <View pointerEvents={isCurrent ? 'box-none' : 'none'} style={onboardingStepStyles.stepContainerContent}>
        <Animated.View style={[styles.title, titleEntrance]}>
          <Animated.View style={titleAnimatedStyles}>
            <Text
              look="hero"
              accessibilityRole="header"
              maxFontSizeMultiplier={1}
              style={[onboardingStepStyles.title, isChinese(I18n) && !isLast && onboardingStepStyles.titleChinese]}
            >
              {title}
            </Text>
          </Animated.View>
        </Animated.View>
        <GrowthLimit value={CHOICES_GROW}>{children}</GrowthLimit>
        <Animated.View
          pointerEvents={isCurrent && !disabled ? 'auto' : 'none'}
          style={[onboardingStepStyles.nextButtonContainer, buttonStyles]}
        >
          <OnboardingButton
            text={confirmText}
            onPress={onConfirm}
            disabled={disabled}
            silentlyDisabled={silentlyDisabled || !isCurrent}
            style={onboardingStepStyles.button}
            renderRightComponent={() => <OnboardingButtonIcon icon={isLast ? 'checkmark' : 'arrow'} />}
          />
        </Animated.View>
      </View>
      {isCurrent ? <ArrivalShield duration={BUTTON_ARRIVAL_MS} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { alignSelf: 'stretch' },
  uppermost: { zIndex: 1 },
});
