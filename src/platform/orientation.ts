import {
  Orientation,
  OrientationLock,
  addOrientationChangeListener,
  getOrientationAsync,
  lockAsync,
} from 'expo-screen-orientation';

export type ScreenOrientation = 'portrait' | 'landscape';

export interface OrientationAdapter {
  /** Keeps the screen in this orientation, however the phone is held. */
  lock(orientation: ScreenOrientation): Promise<void>;
  current(): Promise<ScreenOrientation>;
  onChange(listener: (orientation: ScreenOrientation) => void): () => void;
}

const toName = (orientation: Orientation): ScreenOrientation =>
  orientation === Orientation.LANDSCAPE_LEFT || orientation === Orientation.LANDSCAPE_RIGHT ? 'landscape' : 'portrait';

export const screenOrientation: OrientationAdapter = {
  lock: (orientation) => lockAsync(orientation === 'landscape' ? OrientationLock.LANDSCAPE : OrientationLock.PORTRAIT_UP),
  current: async () => toName(await getOrientationAsync()),
  onChange(listener) {
    const subscription = addOrientationChangeListener(({ orientationInfo }) => listener(toName(orientationInfo.orientation)));
    return () => subscription.remove();
  },
};
