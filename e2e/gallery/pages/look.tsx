import { StyleSheet, Text, View } from 'react-native';

import { Gradient } from '@/components/decoration/Gradient';
import colors, { getColor } from '@/components/theme/colors';
import { baseFont, onboardingQuoteFont, titleFont } from '@/components/theme/fonts';
import { COLOR_GRADIENT } from '@/components/theme/styles/settingsBackgroundLayout';
import {
  BLUE_GRADIENT_COLORS,
  PINK_GRADIENT_COLORS,
  PURPLE_GRADIENT_COLORS,
  PURPLE_WORKOUT_GRADIENT_COLORS,
  YELLOW_GRADIENT_COLORS,
} from '@/components/theme/styles/sharedButtonStyles';
import { I18n } from '@/localisation/I18n';
import { Section, State } from '../Section';

const gradients = {
  'purple-workout': PURPLE_WORKOUT_GRADIENT_COLORS,
  settings: COLOR_GRADIENT,
  blue: BLUE_GRADIENT_COLORS,
  pink: PINK_GRADIENT_COLORS,
  purple: PURPLE_GRADIENT_COLORS,
  yellow: YELLOW_GRADIENT_COLORS,
};

const { v2, ...palette } = colors;

export function Look() {
  return (
    <>
      <Section title="Type" note="Work Sans for titles, Open Sans for reading, Kalam for what somebody says.">
        <Fonts fonts={titleFont} size={22} />
        <Fonts fonts={baseFont} size={16} />
        <Fonts fonts={onboardingQuoteFont} size={22} />
      </Section>
      <Section title="Gradients">
        {Object.entries(gradients).map(([name, stops]) => (
          <State key={name} name={name}>
            <View style={styles.gradient}>
              <Gradient colors={stops} angle={90} style={styles.gradientFill} />
            </View>
          </State>
        ))}
      </Section>
      <Section title="colors.v2" note="Most screens take their text, accents and light grounds from here.">
        <Swatches colors={v2} />
      </Section>
      <Section title="colors">
        <Swatches colors={palette} />
      </Section>
      <Section title="getColor" note="The strip and icon of a toast.">
        <Swatches
          colors={Object.fromEntries(['error', 'warning', 'success', 'info', 'custom'].map((kind) => [kind, getColor(kind)]))}
        />
      </Section>
    </>
  );
}

function Fonts({ fonts, size }: { fonts: Record<string, string>; size: number }) {
  return (
    <View style={styles.fonts}>
      {Object.entries(fonts).map(([weight, family]) => (
        <View key={weight}>
          <Text style={[styles.sample, { fontFamily: family, fontSize: size }]}>
            {I18n.t('weekCompletionModal.title', { name: 'Lina' })}
          </Text>
          <Text style={styles.family}>{`${weight} · ${family}`}</Text>
        </View>
      ))}
    </View>
  );
}

function Swatches({ colors: swatches }: { colors: Record<string, string> }) {
  return Object.entries(swatches).map(([name, color]) => (
    <State key={name} name={name} style={styles.swatchState}>
      <View style={[styles.swatch, { backgroundColor: color }]} />
    </State>
  ));
}

const styles = StyleSheet.create({
  fonts: { width: '100%', gap: 12 },
  sample: { color: colors.v2.black3 },
  family: { fontFamily: baseFont.regular, fontSize: 11, color: colors.v2.black6 },
  gradient: { width: 149, height: 48 },
  gradientFill: { borderRadius: 24 },
  // Fits four swatches in a row on a phone, with room for the longest names. The negative margins narrow the gaps between the
  // swatches.
  swatchState: { width: 80, marginHorizontal: -8 },
  swatch: { width: 56, height: 56, borderWidth: 1, borderColor: 'rgba(38, 44, 69, 0.08)', borderRadius: 18 },
});
