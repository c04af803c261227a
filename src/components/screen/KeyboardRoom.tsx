import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View, type StyleProp, type ViewStyle } from 'react-native';

import { isAndroid } from '@/utils/os';
import { commonStyles } from '../theme/styles/commonStyles';

/** Fills its parent as far as the keyboard leaves it free. iOS moves the focused field into sight by itself. */
export function KeyboardRoom({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return (
    <KeyboardAvoidingView
      pointerEvents="box-none"
      behavior="padding"
      enabled={isAndroid}
      style={commonStyles.absoluteFill}
    >
      {/* What is pinned to the bottom would ignore the padding itself. */}
      <View pointerEvents="box-none" style={[{ flex: 1 }, style]}>
        {children}
      </View>
    </KeyboardAvoidingView>
  );
}
