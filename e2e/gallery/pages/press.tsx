import { StyleSheet, Text } from 'react-native';

import { TouchableScale } from '../../../src/components/press/TouchableScale';
import { useHaptics } from '../../../src/components/press/useHaptics';
import colors from '../../../src/components/theme/colors';
import { titleFont } from '../../../src/components/theme/fonts';
import { Section, State } from '../Section';

export function Press() {
  const { triggerHaptic } = useHaptics();
  const press = () => triggerHaptic('impactLight');
  return (
    <Section title="TouchableScale" note="Press and hold: it shrinks in 200 ms and comes back in 120.">
      <State name="default">
        <TouchableScale style={styles.card} onPress={press}>
          <Text style={styles.label}>0.92</Text>
        </TouchableScale>
      </State>
      <State name="large card">
        <TouchableScale style={styles.card} activeScale={0.97} onPress={press}>
          <Text style={styles.label}>0.97</Text>
        </TouchableScale>
      </State>
      <State name="spring">
        <TouchableScale style={styles.card} animType="spring" onPress={press}>
          <Text style={styles.label}>spring</Text>
        </TouchableScale>
      </State>
      <State name="dims">
        <TouchableScale style={styles.card} activeOpacity={0.7} onPress={press}>
          <Text style={styles.label}>0.7</Text>
        </TouchableScale>
      </State>
      <State name="disabled">
        <TouchableScale style={[styles.card, styles.disabled]} disabled onPress={press}>
          <Text style={styles.label}>off</Text>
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
  label: { fontFamily: titleFont.bold, fontSize: 14, color: colors.v2.purple },
});
