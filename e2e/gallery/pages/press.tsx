import { StyleSheet } from 'react-native';

import { TouchableScale } from '@/components/press/TouchableScale';
import { useHaptics } from '@/components/press/useHaptics';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { Section, State } from '../Section';

export function Press() {
  const { triggerHaptic } = useHaptics();
  const press = () => triggerHaptic('impactLight');
  return (
    <Section title="TouchableScale" note="Press and hold: it shrinks in 200 ms and comes back in 120.">
      <State name="default">
        <TouchableScale style={styles.card} onPress={press}>
          <Text look="subtitle" size={14} weight="bold" color={colors.v2.purple}>
            0.92
          </Text>
        </TouchableScale>
      </State>
      <State name="large card">
        <TouchableScale style={styles.card} activeScale={0.97} onPress={press}>
          <Text look="subtitle" size={14} weight="bold" color={colors.v2.purple}>
            0.97
          </Text>
        </TouchableScale>
      </State>
      <State name="spring">
        <TouchableScale style={styles.card} animType="spring" onPress={press}>
          <Text look="subtitle" size={14} weight="bold" color={colors.v2.purple}>
            spring
          </Text>
        </TouchableScale>
      </State>
      <State name="dims">
        <TouchableScale style={styles.card} activeOpacity={0.7} onPress={press}>
          <Text look="subtitle" size={14} weight="bold" color={colors.v2.purple}>
            0.7
          </Text>
        </TouchableScale>
      </State>
      <State name="disabled">
        <TouchableScale style={[styles.card, styles.disabled]} disabled onPress={press}>
          <Text look="subtitle" size={14} weight="bold" color={colors.v2.purple}>
            off
          </Text>
        </TouchableScale>
      </State>
    </Section>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 88,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.v2.purpleLight2,
  },
  disabled: { opacity: 0.5 },
});
