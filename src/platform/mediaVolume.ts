import { VolumeManager } from 'react-native-volume-manager';

/** Hears the phone's volume keys; the level goes from 0 to 1. */
export type OnMediaVolume = (listener: (level: number) => void) => () => void;

export const onMediaVolume: OnMediaVolume = (listener) => {
  const subscription = VolumeManager.addVolumeListener(({ volume }) => listener(volume));
  return () => subscription.remove();
};
