import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Ends a sheet's content above the system's navigation bar. */
export function BottomSpacer({ additionalPadding = 0 }: { additionalPadding?: number }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: bottom + additionalPadding }} />;
}
