import { playHaptic, type HapticKind, type HapticOptions } from '../../platform/haptics';

const DEFAULT_OPTIONS: HapticOptions = { enableVibrateFallback: true, ignoreAndroidSystemSettings: false };

/** `triggerHaptic('impactLight')`: felt unless the member switched haptics off; it never fails. */
export function useHaptics() {
  const triggerHaptic = (kind: HapticKind, options = DEFAULT_OPTIONS) => {
    playHaptic(kind, options).catch(() => {});
  };
  return { triggerHaptic };
}
