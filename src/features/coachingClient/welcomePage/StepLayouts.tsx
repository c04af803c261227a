import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import type { WelcomeStep } from './steps';

type Props = Pick<WelcomeStep, 'step' | 'title' | 'text'>;

function Heading({ step, title }: Pick<Props, 'step' | 'title'>) {
  return (
    <>
      <View style={styles.pill}>
        <Text look="badge" size={12} color={colors.white}>
          {step}
        </Text>
      </View>
      <Text look="hero" color={colors.white} accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </>
  );
}

const Words = ({ children }: { children: string }) => (
  <Text look="lead" size={16} color={colors.white} style={styles.words}>
    {children}
  </Text>
);

/** All texts together at the bottom. */
export function StepLayoutDefault({ step, title, text }: Props) {
  return (
    <View style={styles.column}>
      <Heading step={step} title={title} />
      <Words>{text}</Words>
    </View>
  );
}

/** The title at the top, the text at the bottom. */
export function StepLayoutVariant({ step, title, text }: Props) {
  return (
    <View style={styles.spread}>
      <View style={styles.column}>
        <Heading step={step} title={title} />
      </View>
      <Words>{text}</Words>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { maxWidth: 500, alignItems: 'flex-start', gap: 12 },
  spread: { flex: 1, justifyContent: 'space-between', gap: 20 },
  pill: { paddingVertical: 4, paddingHorizontal: 14, borderRadius: 14, backgroundColor: '#8B5CF6' },
  title: { textTransform: 'capitalize' },
  words: { maxWidth: 500 },
});
