import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import colors from '@/components/theme/colors';
import { EXERTION_LEVELS, ExertionFace } from '@/features/workout/surveyDrawings';

const FACES = [
  { left: 2, top: 66, size: 30 },
  { left: 24, top: 18, size: 34 },
  { left: 52, top: 46, size: 56 },
  { left: 108, top: 26, size: 34 },
  { left: 126, top: 82, size: 30 },
];
const STARS = [
  { left: 70, top: 18 },
  { left: 36, top: 106 },
  { left: 110, top: 112 },
];

/** The faces of the workout survey, from too hard to too easy. They decorate a banner that has no picture. */
export const BannerDecoration = () => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    {FACES.map(({ size, ...place }, index) => (
      <View key={index} style={[styles.item, place]}>
        <ExertionFace level={EXERTION_LEVELS[index]} size={size} />
      </View>
    ))}
    {STARS.map((place) => (
      <View key={place.left} style={[styles.item, place]}>
        <Icon name="star-filled" size={17} color={colors.yellow} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ item: { position: 'absolute' } });
