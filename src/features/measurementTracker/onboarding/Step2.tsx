import { Image, StyleSheet, View } from 'react-native';

import { I18n } from '@/localisation/I18n';
import { artworkStyles, getScreenPictures, place, violetShadow } from './artwork';
import { Description } from './Description';
import { SvgCrown, SvgDash } from './drawings';
import { Step } from './Step';
import { StepItem } from './StepItem';

const goalPhotos: number = require('@/static/measurementTracker/goal-photos.webp');

/** The second page of the onboarding. `step` counts the pages from 0, so it is 1 here. */
export function Step2() {
  const { list, edit } = getScreenPictures();
  return (
    <Step step={1}>
      <View style={artworkStyles.area}>
        <StepItem step={1} delay={30} style={styles.list}>
          <Image source={list} style={artworkStyles.fill} />
        </StepItem>
        <StepItem step={1} delay={60} style={styles.dash}>
          <SvgDash />
        </StepItem>
        <StepItem step={1} delay={90} style={styles.edit}>
          <Image source={edit} style={artworkStyles.fill} />
        </StepItem>
        <StepItem step={1} delay={120} style={styles.photosPlace}>
          <View style={styles.photos}>
            <Image source={goalPhotos} style={artworkStyles.fill} />
          </View>
        </StepItem>
        <StepItem step={1} delay={150} style={styles.crownPlace}>
          <View style={styles.crown}>
            <SvgCrown />
          </View>
        </StepItem>
      </View>
      <Description
        step={1}
        title={I18n.t('measurementTracker.onboarding.step2.title')}
        text={[
          { value: I18n.t('measurementTracker.onboarding.step2.text1'), isEmphasis: true },
          { value: I18n.t('measurementTracker.onboarding.step2.text2') },
        ]}
      />
    </Step>
  );
}

const styles = StyleSheet.create({
  list: { ...place(26, 104, 196, 280), borderRadius: 15, boxShadow: violetShadow },
  dash: place(18, 372, 70, 40),
  edit: { ...place(122, 236, 132, 172), borderRadius: 13, boxShadow: violetShadow },
  // `StepItem` moves its own view with `transform`. The tilted pictures therefore have a view of their own inside it.
  photosPlace: place(232, 178, 130, 169),
  photos: { ...artworkStyles.fill, borderRadius: 10, boxShadow: violetShadow, transform: [{ rotate: '6deg' }] },
  crownPlace: place(316, 148, 54, 44),
  crown: { ...artworkStyles.fill, transform: [{ rotate: '20deg' }] },
});
