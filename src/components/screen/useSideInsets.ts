import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isAndroid } from '@/utils/os';

/** Space that a landscape page on Android keeps free at its sides for the phone's camera and system bar. 0 elsewhere. */
export function useSideInsets() {
  const { left, right } = useSafeAreaInsets();
  return isAndroid ? { left, right } : { left: 0, right: 0 };
}
