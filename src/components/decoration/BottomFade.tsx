import { StyleSheet } from 'react-native';

import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { Gradient } from './Gradient';

const FADE = [0, 0.7, 1].map((opacity) => withAlpha(colors.white, opacity));

/** First in a `Screen`'s footer: the content fades out under the button that floats over it. */
export const BottomFade = () => <Gradient colors={FADE} style={styles.fade} />;

// The footer ends above the phone's own bar.
const styles = StyleSheet.create({ fade: { top: -24, bottom: -100 } });
