import { useRef } from 'react';
import type { View } from 'react-native';

import { useHaptics } from '../../../components/press/useHaptics';
import { sharePicture } from '../../../platform/sharePicture';

/** `picture` goes to the `SharedPicture`; `share` does nothing until that is there. */
export function useSharedPicture(title: string) {
  const picture = useRef<View>(null);
  const { triggerHaptic } = useHaptics();
  const share = () => {
    triggerHaptic('impactLight');
    // She may have changed her mind in the share sheet.
    if (picture.current) sharePicture(picture, title).catch(() => undefined);
  };
  return { picture, share };
}
