import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { VezaMark } from '@/components/brand/VezaMark';
import colors from '@/components/theme/colors';
import { Section, State } from '../Section';

export function Brand() {
  return (
    <>
      <Section title="VezaMark and the app's icon">
        <State name="icon">
          <Image accessibilityLabel="Veza" source={require('@/static/app/icon.png')} style={styles.icon} />
        </State>
        <State name="mark">
          <VezaMark size={96} color={colors.v2.purple} />
        </State>
      </Section>
      <Section title="Launch">
        <State name="splashscreen-gradient, splashscreen-logo">
          <View style={styles.launch}>
            <Image
              accessibilityLabel="Veza"
              source={require('@/static/shared/splashscreen-gradient.jpg')}
              style={StyleSheet.absoluteFill}
            />
            <Image accessibilityLabel="Veza" source={require('@/static/shared/splashscreen-logo.png')} style={styles.logo} />
          </View>
        </State>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 96, height: 96, borderRadius: 24 },
  launch: {
    width: 195,
    height: 422,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    overflow: 'hidden',
  },
  logo: { width: 73, height: 73 },
});
