import { StyleSheet } from 'react-native';

import colors from '../colors';
import { titleFont } from '../fonts';
import { viewportWidth } from '../metrics';

export const USER_NAME_HEIGHT = 55;

export const userNameStyles = StyleSheet.create({
  container: {
    height: USER_NAME_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'center',
    paddingTop: 15,
    paddingHorizontal: 25,
  },
  name: { maxWidth: viewportWidth - 70, fontFamily: titleFont.black, fontSize: 25, color: colors.v2.black3 },
});
