import { playHaptic, type HapticKind, type HapticOptions } from '@/platform/haptics';
import { useSettingsStore } from '@/store/modules/userSettings';

const DEFAULT_OPTIONS: HapticOptions = { enableVibrateFallback: true, ignoreAndroidSystemSettings: false };

/** `triggerHaptic('impactLight')`: felt unless the member switched haptics off; it never fails. */
export function useHaptics() {
  const haptics = useSettingsStore((settings) => settings.haptics);
  const triggerHaptic = (kind: HapticKind, options = DEFAULT_OPTIONS) => {
    // Older saved settings have no such field: only a plain no switches haptics off.
    if (haptics !== false) playHaptic(kind, options).catch(() => {});
  };
  /** `onPress={withHaptic(close)}`: she feels the press, then it acts. */
  const withHaptic =
    (act: () => void, kind: HapticKind = 'impactLight') =>
    () => {
      triggerHaptic(kind);
      act();
    };
  return { triggerHaptic, withHaptic };
}
