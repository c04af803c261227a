import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { Icon, type IconProps } from '@/components/icons/Icon';
import { TouchableScale } from '@/components/press/TouchableScale';
import { useHaptics } from '@/components/press/useHaptics';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { isXLWidth } from '@/components/theme/metrics';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { I18n } from '@/localisation/I18n';
import { MAX_SERVINGS, MIN_SERVINGS, useRecipe } from '../RecipeProvider';

/**
 * Changes the number of servings. If a recipe begins with more than the maximum of 10, the plus button lowers the number to 10.
 */
export function ServingButton() {
  const { servings, addServing, removeServing } = useRecipe();
  const { triggerHaptic } = useHaptics();
  const label = I18n.t('recipe.servings');
  return (
    <Animated.View style={[styles.row, slideIntoView({ delay: 200 })]}>
      <View style={styles.pill}>
        <StepButton
          icon="minus"
          accessibilityLabel={`${label} −`}
          disabled={servings === MIN_SERVINGS}
          onPress={() => {
            if (servings > MIN_SERVINGS) triggerHaptic('impactLight');
            removeServing();
          }}
        />
        <Text
          look="subtitle"
          weight="bold"
          align="center"
          color={colors.white}
          accessibilityLiveRegion="polite"
          style={styles.number}
        >
          {servings}
        </Text>
        <StepButton
          icon="plus"
          accessibilityLabel={`${label} +`}
          disabled={servings === MAX_SERVINGS}
          onPress={() => {
            if (servings < MAX_SERVINGS) triggerHaptic('impactLight');
            addServing();
          }}
        />
      </View>
      <Text look="label">{label}</Text>
    </Animated.View>
  );
}

interface StepButtonProps {
  icon: IconProps['name'];
  accessibilityLabel: string;
  disabled: boolean;
  onPress: () => void;
}

function StepButton({ icon, disabled, ...button }: StepButtonProps) {
  return (
    <TouchableScale {...button} disabled={disabled} hitSlop={6} style={[styles.step, disabled && styles.dimmed]}>
      <Icon name={icon} size={16} strokeWidth={2.6} />
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: isXLWidth ? 'center' : 'flex-start', gap: 14 },
  pill: { flexDirection: 'row', alignItems: 'center', padding: 6, borderRadius: 30, backgroundColor: colors.v2.black3 },
  step: { width: 34, height: 34, borderRadius: 17, backgroundColor: colors.white, ...commonStyles.centerContent },
  dimmed: { opacity: 0.4 },
  number: { minWidth: 44 },
});
