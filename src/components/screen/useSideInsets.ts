import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isAndroid } from '@/utils/os';

/** On its side an Android phone has its camera and its system bar left and right. */
export function useSideInsets() {
  const { left, right } = useSafeAreaInsets();
  return isAndroid ? { left, right } : { left: 0, right: 0 };
}
