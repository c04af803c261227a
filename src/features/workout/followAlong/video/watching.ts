import type { VideoStatus } from '@/features/video/videoStreams';

/** How far she has come in a class. */
export interface Watching {
  /** In seconds, with their fraction. */
  position: number;
  secondsLeft?: number;
  /** In percent. */
  percentage?: number;
  /** The furthest position so far, in seconds: what counts as the workout's duration. */
  furthest: number;
  /** The end counts only when something was seen before it. */
  hasPlayed: boolean;
  canComplete: boolean;
  isNearEnd: boolean;
}

export const notWatched: Watching = { position: 0, furthest: 0, hasPlayed: false, canComplete: false, isNearEnd: false };

const LONG_CLASS = 600;

/** On the border it stays as it was, so that a button doesn't flicker. */
const isAbove = (value: number, border: number, before: boolean) => (value === border ? before : value > border);

/** The last minute of a class, the last half minute of one of up to ten minutes. */
export const isNearEnd = (duration: number, secondsLeft: number, before: boolean) =>
  !isAbove(secondsLeft, duration > LONG_CLASS ? 60 : 30, !before);

/** `hasEnded` once the video has come to its end. */
export function watch(before: Watching, status: VideoStatus): { watching: Watching; hasEnded: boolean } {
  if (!status.positionMillis || !status.durationMillis) return { watching: before, hasEnded: false };
  const { positionMillis, durationMillis } = status;
  const isAtEnd = positionMillis >= durationMillis;
  const secondsLeft = (durationMillis - positionMillis) / 1000;
  const percentage = (positionMillis * 100) / durationMillis;
  return {
    hasEnded: isAtEnd && before.hasPlayed,
    watching: {
      position: positionMillis / 1000,
      secondsLeft,
      percentage,
      furthest: Math.max(before.furthest, positionMillis / 1000),
      hasPlayed: before.hasPlayed || !isAtEnd,
      canComplete: isAbove(percentage, 50, before.canComplete),
      isNearEnd: isNearEnd(durationMillis / 1000, secondsLeft, before.isNearEnd),
    },
  };
}
