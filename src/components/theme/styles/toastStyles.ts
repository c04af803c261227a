import { StyleSheet } from 'react-native';

import colors from '../colors';
import { getTextStyle } from '../looks';
import { isMWidth } from '../metrics';
import { dropShadow } from '../shadows';

export const toastStyles = StyleSheet.create({
  container: {
    marginTop: 10,
    borderRadius: 14,
    boxShadow: dropShadow(4, 20, colors.v2.black3, 0.1),
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#EBEBF0',
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  statusStrip: { alignSelf: 'stretch', width: 10 },
  icon: { marginLeft: 16 },
  messageArea: {
    flexShrink: 1,
    paddingVertical: isMWidth ? 22 : 18,
    paddingRight: isMWidth ? 26 : 20,
    paddingLeft: 16,
  },
  message: {
    ...getTextStyle('subtitle', { size: 13, weight: 'regular' }),
    lineHeight: 19,
    letterSpacing: 0.5,
    textAlign: 'center',
    color: colors.v2.black3,
  },
});
