import { memo } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { isXLHeight } from '@/components/theme/metrics';
import { isIOS } from '@/utils/os';
import { AppleSignIn } from '../AppleSignIn';
import { GoogleSignIn } from '../GoogleSignIn';

const buttons = isIOS ? [AppleSignIn, GoogleSignIn] : [GoogleSignIn];

export const AdditionalLoginButtons = memo(function AdditionalLoginButtons() {
  return (
    <View style={{ gap: isXLHeight ? 16 : 12 }}>
      {buttons.map((SignInButton, position) => (
        <Animated.View key={position} style={slideIntoView({ delay: 230 + 30 * position })}>
          <SignInButton mode="login" />
        </Animated.View>
      ))}
    </View>
  );
});
