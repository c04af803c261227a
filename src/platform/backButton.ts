import { BackHandler } from 'react-native';

export interface BackButtonAdapter {
  /** The newest listener is asked first; one that answers true has dealt with the press. */
  onPress(listener: () => boolean): () => void;
}

export const backButton: BackButtonAdapter = {
  onPress(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
