export interface NativeDriver {
  useNativeDriver: boolean;
  isInteraction: false;
}

/** Runs an animation on the interface thread; work that waits for interactions to end isn't held back. */
export const nativeDriver: NativeDriver = { useNativeDriver: true, isInteraction: false };
