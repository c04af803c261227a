import { Image, StyleSheet, View } from 'react-native';

import { I18n } from '@/localisation/I18n';
import { artworkStyles, place } from './artwork';
import { Description } from './Description';
import { SvgRoad } from './drawings';
import { RoadItem } from './RoadItem';
import { Step } from './Step';
import { StepItem } from './StepItem';
import { SvgCup } from './SvgCup';

const beforeAndAfter: number = require('@/static/measurementTracker/before-and-after.webp');

export function Step3() {
  const month = I18n.t('global.duration.month');
  const months = I18n.t('global.duration.months');
  return (
    <Step step={2}>
      <View style={artworkStyles.area}>
        <StepItem step={2} delay={20} style={styles.road}>
          <SvgRoad />
        </StepItem>
        <StepItem step={2} delay={100} style={styles.pictures}>
          <Image source={beforeAndAfter} style={artworkStyles.fill} />
        </StepItem>
        <StepItem step={2} delay={40} style={styles.first}>
          <RoadItem icon="flag" label={`1 ${month}`} />
        </StepItem>
        <StepItem step={2} style={styles.second}>
          <RoadItem icon="medal" label={`3 ${months}`} />
        </StepItem>
        <StepItem step={2} delay={70} style={styles.third}>
          <RoadItem icon="star" label={`6 ${months}`} />
        </StepItem>
        <StepItem step={2} delay={30} style={styles.cup}>
          <SvgCup />
        </StepItem>
      </View>
      <Description
        step={2}
        title={I18n.t('measurementTracker.onboarding.step3.title')}
        text={[
          { value: I18n.t('measurementTracker.onboarding.step3.text1') },
          { value: I18n.t('measurementTracker.onboarding.step3.text2'), isEmphasis: true },
        ]}
      />
    </Step>
  );
}

const styles = StyleSheet.create({
  road: place(0, 40, 390, 390),
  first: place(44, 132, 180, 44),
  second: place(30, 246, 180, 44),
  third: place(212, 356, 180, 44),
  pictures: place(146, 150, 226, 190),
  cup: place(54, 318, 56, 82),
});
