import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View, type StyleProp, type ViewStyle } from 'react-native';

import { isAndroid } from '@/utils/os';
import { commonStyles } from '../theme/styles/commonStyles';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** What is in it scrolls, with `automaticallyAdjustKeyboardInsets`: iOS then brings the focused field into sight. */
  scrolls?: boolean;
}

/** Fills its parent as far as the keyboard leaves it free. */
export function KeyboardRoom({ children, style, scrolls = false }: Props) {
  return (
    <KeyboardAvoidingView
      pointerEvents="box-none"
      behavior="padding"
      // With both, iOS would make the room twice.
      enabled={isAndroid || !scrolls}
      style={commonStyles.absoluteFill}
    >
      {/* What is pinned to the bottom would ignore the padding itself. */}
      <View pointerEvents="box-none" style={[{ flex: 1 }, style]}>
        {children}
      </View>
    </KeyboardAvoidingView>
  );
}
