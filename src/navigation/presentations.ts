import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { Easing } from 'react-native';

import { isIOS } from '@/utils/os';

const { FadeFromBottomAndroid, ModalSlideFromBottomIOS } = TransitionPresets;

/** A screen fills the window and scrolls inside; a browser would else let the whole page scroll. */
export const screenCardStyle: StackNavigationOptions['cardStyle'] = { flex: 1, overflow: 'hidden' };

/** A sheet: slides up on iOS; on Android it fades in from below and is gone quickly. */
export const modalSlideFromBottomOptions: StackNavigationOptions = isIOS
  ? ModalSlideFromBottomIOS
  : {
      ...FadeFromBottomAndroid,
      cardStyleInterpolator: undefined,
      transitionSpec: {
        open: FadeFromBottomAndroid.transitionSpec.open,
        close: { animation: 'timing', config: { duration: 150, easing: Easing.linear, delay: 100 } },
      },
    };

/** The screens underneath stay in sight. */
export const transparentModalOptions: StackNavigationOptions = {
  ...modalSlideFromBottomOptions,
  presentation: 'transparentModal',
  cardStyleInterpolator: undefined,
};

/** Only the overlay fades: the modal container moves its own content, also under the finger. */
export const forFade: StackNavigationOptions = {
  cardStyleInterpolator: ({ current }) => ({ overlayStyle: { opacity: current.progress } }),
};
