import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View, type StyleProp, type ViewStyle } from 'react-native';

import { isAndroid } from '@/utils/os';
import { commonStyles } from '../theme/styles/commonStyles';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** On iOS the content makes the room itself: what scrolls does so with `automaticallyAdjustKeyboardInsets`. */
  androidOnly?: boolean;
}

/** Fills its parent as far as the keyboard leaves it free. */
export function KeyboardRoom({ children, style, androidOnly = false }: Props) {
  return (
    <KeyboardAvoidingView
      pointerEvents="box-none"
      behavior="padding"
      enabled={isAndroid || !androidOnly}
      style={commonStyles.absoluteFill}
    >
      {/* What is pinned to the bottom would ignore the padding itself. */}
      <View pointerEvents="box-none" style={[{ flex: 1 }, style]}>
        {children}
      </View>
    </KeyboardAvoidingView>
  );
}
