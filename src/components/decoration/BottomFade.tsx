import { View } from 'react-native';

import { useBottomRoom } from '../screen/screenRoom';
import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { Gradient } from './Gradient';

const FADE = [0, 0.7, 1].map((opacity) => withAlpha(colors.white, opacity));

/** First in a `Screen`'s footer: the content fades out under the button that floats over it, and its end stays clear. */
export function BottomFade() {
  // Down to the edge of the screen, not beyond: a browser could scroll there.
  const bottom = -useBottomRoom();
  return (
    <>
      <Gradient colors={FADE} style={{ bottom }} />
      <View pointerEvents="none" style={{ height: 24 }} />
    </>
  );
}
