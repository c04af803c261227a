import { Image, StyleSheet, View } from 'react-native';

import { Gradient } from '@/components/decoration/Gradient';
import { withAlpha } from '@/components/theme/colorMath';
import { I18n } from '@/localisation/I18n';
import { artworkStyles, getScreenPictures, place, violetShadow } from './artwork';
import { Description } from './Description';
import { SvgBulb } from './drawings';
import { Step } from './Step';
import { StepItem } from './StepItem';

const FADE = [`${withAlpha('white', 0)} 0%`, `${withAlpha('white', 0)} 20%`, 'white 70%'];

export function Step1() {
  const { phone, trackerInfo } = getScreenPictures();
  return (
    <Step step={0}>
      <View style={artworkStyles.area}>
        <StepItem step={0} delay={40} style={styles.phone}>
          <Image source={phone} style={artworkStyles.fill} />
        </StepItem>
        <StepItem step={0} delay={40} style={styles.fade}>
          <Gradient colors={FADE} />
        </StepItem>
        <StepItem step={0} delay={80} style={styles.card}>
          <Image source={trackerInfo} style={artworkStyles.fill} />
        </StepItem>
        <StepItem step={0} style={styles.bulb}>
          <SvgBulb />
        </StepItem>
      </View>
      <Description
        step={0}
        title={I18n.t('measurementTracker.onboarding.step1.title')}
        text={[
          { value: I18n.t('measurementTracker.onboarding.step1.text1') },
          { value: I18n.t('measurementTracker.onboarding.step1.text2'), isEmphasis: true },
        ]}
      />
    </Step>
  );
}

const styles = StyleSheet.create({
  phone: place(66, 62, 216, 411),
  fade: place(50, 240, 250, 240),
  card: { ...place(98, 296, 262, 82), borderRadius: 15, boxShadow: violetShadow },
  bulb: place(22, 286, 74, 92),
});
