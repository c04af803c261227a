import { useNavigation } from '@react-navigation/native';

import { useSettingsStore } from '@/store/modules/userSettings';

/** Stands before what is played in landscape: lets her turn the phone first, unless she wants no more of it. */
export function useRequireScreenRotationAction() {
  const navigation = useNavigation();
  return (action: () => void): void => {
    if (useSettingsStore.getState().shouldDisplayRotationOverlay) {
      navigation.navigate('RotationOverlay', { actionToProtect: action });
    } else action();
  };
}
