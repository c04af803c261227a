import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import colors from '../../../components/theme/colors';

interface Props {
  /** `sharePicture` takes the picture of it. */
  ref: RefObject<View | null>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page for others to see, laid out beside the screen. */
export const SharedPicture = ({ ref, style, children }: Props) => (
  <View ref={ref} collapsable={false} aria-hidden pointerEvents="none" style={[styles.page, style]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, left: -2000, width: 375, overflow: 'hidden', backgroundColor: colors.white },
});
