import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';

import { Gradient } from '@/components/decoration/Gradient';
import { CheckMark } from '@/components/icons/CheckMark';
import { TouchableScale } from '@/components/press/TouchableScale';
import { useHaptics } from '@/components/press/useHaptics';
import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { I18n } from '@/localisation/I18n';
import { useFirstOfBurst } from '@/utils/firstOfBurst';
import { raisedKey } from './raisedShadows';

interface Props {
  onPress: () => void;
  /** Whether the class is more than half over. The button then lights up and stands out from the remote. */
  isCompletable: boolean;
  /** Whether the class is nearly over. The button's face then turns from hollow to arched. */
  isCompletionButtonDisplayed: boolean;
}

/** From the upper left, where the light comes from, to the lower right. A dark start looks hollow, a light one arched. */
const HOLLOW = ['#232323', '#282828'];
const ARCHED = ['#282828', '#232323'];

export function CastCompleteButton({ onPress, isCompletable, isCompletionButtonDisplayed: isNearEnd }: Props) {
  const { triggerHaptic } = useHaptics();
  const isFirstPress = useFirstOfBurst(1000);
  const press = () => {
    if (!isFirstPress()) return;
    triggerHaptic('impactLight');
    onPress();
  };
  const lit = useAnimatedStyle(() => ({ opacity: withTiming(isCompletable ? 1 : 0, { duration: 350 }) }));
  const line = useAnimatedStyle(() => ({
    transform: [{ scaleY: withTiming(isCompletable ? 1 : 0, { duration: 350 }) }],
  }));
  const label = I18n.t('followAlong.completeButton');

  return (
    <View style={styles.container}>
      <View style={styles.line}>
        <Svg width={2} height={10}>
          <Line x1={1} y1={0} x2={1} y2={10} stroke={colors.yellow2} strokeWidth={1} strokeDasharray="2 2" />
        </Svg>
        <Animated.View style={[commonStyles.absoluteFill, styles.solidLine, line]} />
      </View>
      {/* Never disabled: in the first half of the class, a press tells the member why she can't complete it yet. */}
      <TouchableScale
        accessibilityLabel={label}
        onPress={press}
        style={[styles.button, isCompletable && { boxShadow: raisedKey }]}
      >
        <Gradient colors={isNearEnd ? ARCHED : HOLLOW} angle={145} style={styles.rounded} />
        <Content label={label} color={withAlpha(colors.white, 0.25)} markColor={withAlpha(colors.white, 0.25)} />
        <Animated.View style={[commonStyles.absoluteFill, styles.rounded, styles.lit, lit]}>
          <Content label={label} color={colors.white} markColor={colors.yellow2} />
        </Animated.View>
      </TouchableScale>
    </View>
  );
}

function Content({ label, color, markColor }: { label: string; color: string; markColor: string }) {
  return (
    <View style={styles.content}>
      <Text look="overline" color={color}>
        {label}
      </Text>
      <CheckMark width={14} height={10} fill={markColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: 10 },
  line: { width: 2, height: 10 },
  solidLine: { width: 1, left: 0.5, transformOrigin: 'top', backgroundColor: colors.yellow2 },
  button: { borderRadius: 14 },
  rounded: { borderRadius: 14 },
  // An inset shadow instead of a border, which would take room from the bright label and could wrap it.
  lit: { boxShadow: `inset 0 0 0 1px ${withAlpha(colors.yellow2, 0.18)}`, ...commonStyles.centerContent },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
});
