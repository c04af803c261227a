import { holdScreenOn } from '@/platform/keepAwake';

/** Keeps the screen on while a workout is played. */
export function setKeepAwake(isAwake: boolean): void {
  holdScreenOn('workout', isAwake).catch(() => undefined);
}
