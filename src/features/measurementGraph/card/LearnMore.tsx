import { Image, StyleSheet, View } from 'react-native';

import { SvgForwardArrowThin } from '../../../components/icons/SvgForwardArrowThin';
import { TouchableScale } from '../../../components/press/TouchableScale';
import { Text } from '../../../components/text/Text';
import colors from '../../../components/theme/colors';
import { isMWidth } from '../../../components/theme/metrics';
import { dropShadow } from '../../../components/theme/shadows';
import { commonStyles } from '../../../components/theme/styles/commonStyles';
import { I18n } from '../../../localisation/I18n';

const picture: number = require('../../../static/measurementTracker/learn-more-block.webp');

/** Invites a member without entries to see what the tracker is good for. */
export const LearnMore = ({ onPress }: { onPress: () => void }) => (
  <TouchableScale onPress={onPress} containerStyle={styles.target} style={styles.block}>
    <Image source={picture} resizeMode="cover" style={styles.picture} />
    <Text look="cardTitle" size={isMWidth ? 14 : 12} color={colors.white} style={styles.text}>
      {I18n.t('profile.measurementTracker.learnMoreDescription')}
    </Text>
    <View style={styles.pill}>
      <Text look="label" size={10}>
        {I18n.t('global.learnMore')}
      </Text>
      <SvgForwardArrowThin width={12} height={12} fill={colors.v2.purple} />
    </View>
  </TouchableScale>
);

const styles = StyleSheet.create({
  target: { marginTop: 29 },
  block: {
    paddingVertical: 40,
    paddingRight: 10,
    paddingLeft: isMWidth ? 40 : 20,
    borderRadius: 19,
    boxShadow: dropShadow(20, 22, colors.pureBlack, 0.25),
  },
  picture: { ...commonStyles.absoluteFill, width: '100%', height: '100%', borderRadius: 19 },
  text: { maxWidth: isMWidth ? 190 : 140 },
  pill: {
    position: 'absolute',
    right: 24,
    bottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
});
